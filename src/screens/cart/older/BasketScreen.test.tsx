import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import type {Cart} from '@/models/cart';
import type {Customer} from '@/models/customer';
import {navigationRef} from '@/navigation/navigate';
import {appStorage} from '@/platform/storage';
import {updateCartSuccess} from '@/state/cart/actions';
import {readCartRecord} from '@/state/cart/cartForm';
import {getLoadingState} from '@/state/selectors';
import {postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import * as tracking from '@/tracking/tracking';

import {BasketScreen} from './BasketScreen';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

// Its gestures run in worklets, which tests don't have.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  default: ({children}: {children: ReactNode}) => children,
}));

const CART = 'GET checkout/cart?collect_totals=1';
const ITEM = 'checkout/cart/item';

const line = (sku: string, more: object = {}) => ({
  id: 11,
  sku,
  name: `Produs ${sku}`,
  seller_id: 1,
  seller_name: 'Velmar',
  quantity: 1,
  base_price: 10,
  selling_price: 10,
  total: 10,
  ...more,
});
const cartOf = (more: object) => ({token: 'C1', total: 10, sub_total: 10, ...more}) as unknown as Cart;

const Nothing = () => null;
const settle = () => act(untilIdle);
const press = async (id: string, position = 0) => {
  fireEvent.press(screen.getAllByTestId(id)[position]);
  await settle();
};

async function openBasket(cart: Cart, isSignedIn = false) {
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway({[CART]: {cart}});
  const store = createAppStore();
  store.dispatch(updateCartSuccess({cart: readCartRecord(cart)}));
  if (isSignedIn) {
    store.dispatch(postLoginSuccess({customer: {id: 1} as Customer}));
  }
  renderScreen(BasketScreen, {
    store,
    flags: {oldCart: true},
    otherScreens: {BillingScreen: Nothing, CartAuthScreen: Nothing},
  });
  await settle();
  return {
    ...gateway,
    store,
    sent: (method: string) =>
      gateway.requests.filter(({name}) => name.startsWith(method)).map(({name, body}) => [name, body]),
  };
}

const openedScreen = () => navigationRef.getCurrentRoute()?.name;
const message = () => screen.getByTestId('GeneralMessage');

afterEach(() => jest.restoreAllMocks());

test('nothing leaves the cart before the shopper has confirmed it: a line, its voucher, a pack', async () => {
  const voucher = {sku: 'V', name: 'Cupon', price: 0, quantity: 1, category: 'buyback'};
  const pack = {id: 7, seller_id: 5, name: 'Pachet', quantity: 2, products: [line('P')]};
  const cart = cartOf({
    cart_items: {A_1: line('A', {child_items: [voucher]})},
    bundle_items: {P_5: pack},
  });
  const gateway = await openBasket(cart);
  await press('Cart/Minus');
  fireEvent.press(screen.getByText('Renunta'));
  await settle();
  expect(gateway.sent('DELETE')).toEqual([]);

  for (const [id, position] of [
    ['Cart/Minus', 0],
    ['Icon/remove-circle', 0],
    ['removeElement', 1],
  ] as const) {
    await press(id, position);
    await press('confirmRemoveElement');
  }
  expect(gateway.sent('DELETE')).toEqual([
    [`DELETE ${ITEM}`, {sku: 'A', seller_id: 1}],
    [`DELETE ${ITEM}`, {parent_item_id: 11, sku: 'V', seller_id: 1}],
    ['DELETE checkout/cart/bundle', {bundle_id: 7, seller_id: 5}],
  ]);
});

test('two quick presses are one piece more, and the line can be changed again after a refusal', async () => {
  const gateway = await openBasket(cartOf({cart_items: {A_1: line('A')}}));
  const change = gateway.hold(`PUT ${ITEM}`);
  await press('Cart/Plus');
  expect(getLoadingState(gateway.store.getState())).toBe(true);
  await press('Cart/Plus');
  expect(gateway.sent('PUT')).toEqual([[`PUT ${ITEM}`, {quantity: 2, seller_id: 1, sku: 'A'}]]);
  await act(() => change.fail(400, {message: 'Stoc insuficient'}));
  expect(message()).toHaveTextContent('Stoc insuficient');
  expect(getLoadingState(gateway.store.getState())).toBe(false);
  gateway.answer(`PUT ${ITEM}`, {cart: cartOf({cart_items: {A_1: line('A', {quantity: 2})}})});
  const report = jest.spyOn(tracking, 'trackProductAddToCart').mockImplementation();
  await press('Cart/Plus');
  expect(screen.getByTestId('Cart/Quantity')).toHaveTextContent('2 buc');
  expect(report.mock.calls[0][0].payload).toMatchObject({seller_name: 'Velmar', productName: 'Produs A'});
});

test('a service can be added once it is selected; one that is no longer offered can only be reduced', async () => {
  const offer = {sku: 'W1', name: '1 an', price: 50};
  const bought = {sku: 'W9', name: '9 ani', price: 90, quantity: 2, category: 'extra_warranty'};
  const gateway = await openBasket(
    cartOf({
      cart_items: {
        A_1: line('A', {add_to_cart_available_links: {extra_warranty: [offer]}, child_items: [bought]}),
      },
    }),
  );
  await press('ExtraService/Plus');
  await press('Cart/Services');
  await press('ExtraService/Add');
  expect(gateway.sent('P')).toEqual([]);
  await press('Product/Service/W1');
  await press('ExtraService/Add');
  expect(gateway.sent('POST')).toEqual([
    [`POST ${ITEM}`, expect.objectContaining({sku: 'W1', parent_item_id: 11, seller_id: 1, quantity: 1})],
  ]);
  expect(screen.queryByTestId('ExtraService/Add')).toBeNull();
});

test('the summary of the costs shows what a voucher takes off', async () => {
  await openBasket(cartOf({cart_items: {A_1: line('A')}, discount_value: 10}));
  await press('Basket/Summary');
  expect(screen.getByText('- 10,00 lei')).toBeVisible();
});

test('a reorder tells once what is missing; the next look at the cart brings it up to date', async () => {
  const cart = cartOf({
    cart_items: {A_1: line('A')},
    messages: ['Produsul X1 nu este disponibil', 'Produsul X2 nu este disponibil'],
  });
  const gateway = await openBasket(cart);
  expect(message()).toHaveTextContent('Produsele X1, X2 nu sunt disponibile momentan.');
  expect(gateway.names()).not.toContain(CART);
  act(() => navigationRef.navigate('BillingScreen'));
  await settle();
  act(() => navigationRef.goBack());
  await settle();
  expect(gateway.names().filter(name => name === CART)).toHaveLength(1);
});

test.each<[string, object, boolean, string]>([
  ['a guest', {}, false, 'CartAuthScreen'],
  ['a customer', {sub_total_min_amount_restriction: 10}, true, 'BillingScreen'],
  ['less than the least order', {sub_total_min_amount_restriction: 10.01}, true, 'BasketScreen'],
  ['a sold-out product', {cart_items: {A_1: line('A', {disabled: true})}}, true, 'BasketScreen'],
])('the next screen with %s', async (_, change, isSignedIn, expected) => {
  await openBasket(cartOf({cart_items: {A_1: line('A')}, ...change}), isSignedIn);
  await press('Cart/Next');
  expect(openedScreen()).toBe(expected);
});
