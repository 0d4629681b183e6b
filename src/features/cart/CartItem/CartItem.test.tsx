import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {DONATIE_FUNDATIE_SKU, GIFT_CARD_SKU} from '@/constants/constants';
import type {Cart, CartLine} from '@/models/cart';
import {appStorage} from '@/platform/storage';
import {updateCartSuccess} from '@/state/cart/actions';
import {getCartInfoState} from '@/state/selectors';
import {postLoginSuccess} from '@/state/session/actions';
import {createAppStore, store as appStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {Text} from '@/theme/Text';

import {CartItem} from './CartItem';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

const LINE = {
  id: 7,
  sku: 'TV-1',
  seller_id: 1,
  name: 'Televizor',
  quantity: 2,
  selling_price: 19.99,
  base_price: 19.99,
  total: 39.98,
} as CartLine;
const RESEALED = {...LINE, sku: 'TV-1-R9', additional_data: {resealed_code: 'R9'}};
const CHANGE = 'PUT checkout/cart/item';
const DELETE = 'DELETE checkout/cart/item';
const STORE_FAVOURITE = 'POST checkout/wishlist/item';

const cartWith = (line: CartLine) =>
  ({token: 'C1', total: 1, sub_total: 1, cart_items: {[`${line.sku}_1`]: line}}) as unknown as Cart;

/** Renders the line from the cart in the store, like the cart screen. */
const ShownLine = () => {
  const [line] = Object.values(getCartInfoState(appStore.getState()).cart?.cart_items ?? {});
  return line ? <CartItem productItem={line} index={0} /> : <Text>Gol</Text>;
};

function openLine(line: CartLine, customer: object | null = {id: 1}) {
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway();
  const store = createAppStore();
  if (customer) {
    store.dispatch(postLoginSuccess({customer} as never));
  }
  store.dispatch(updateCartSuccess({cart: cartWith(line)}));
  renderScreen(ShownLine, {
    store,
    otherScreens: {
      ProductScreen: ({route}: {route: {params: {productSKU: string}}}) => (
        <Text>Pagina {route.params.productSKU}</Text>
      ),
    },
  });
  return gateway;
}

const press = (id: string) => act(() => fireEvent.press(screen.getByTestId(id)));
const settle = () => act(untilIdle);

afterEach(() => jest.restoreAllMocks());

const CONTROLS = ['Cart/Product', 'Cart/Plus', 'Cart/SaveForLater', 'Cart/MoveToFavourites', 'Cart/Delete'];

test.each<[string, CartLine, string[], object?]>([
  ['an ordinary line', LINE, CONTROLS],
  ['a line without a total', {...LINE, total: undefined}, CONTROLS.filter(id => id !== 'Cart/Plus')],
  [
    'a gift card',
    {...LINE, sku: GIFT_CARD_SKU, additional_data: {gift_card: {value: 250, to_email: 'a', message: ''}}},
    ['Cart/Plus', 'Cart/Delete'],
  ],
  ['the donation', {...LINE, sku: DONATIE_FUNDATIE_SKU}, ['Cart/Product', 'Cart/Plus', 'Cart/Delete']],
  [
    'a top-up',
    {...LINE, additional_data: {zivuzer: {name: '5 euro'}}},
    CONTROLS.filter(id => id !== 'Cart/Plus'),
  ],
  [
    'a line in the cart of a client',
    LINE,
    ['Cart/Product', 'Cart/Plus', 'Cart/Delete'],
    {id: 1, sales_consultant_id: 3},
  ],
])('%s has the controls that make sense for it', (_, line, shown, customer: object = {id: 1}) => {
  openLine(line, customer);
  expect(CONTROLS.filter(id => screen.queryByTestId(id))).toEqual(shown);
});

test('the quantity of a sold-out line can be reduced, but not increased', async () => {
  const gateway = openLine({...LINE, disabled: true});
  await press('Cart/Plus');
  gateway.answer(CHANGE, {cart: cartWith({...LINE, quantity: 1})});
  await press('Cart/Minus');
  await settle();
  expect(gateway.requests.filter(({name}) => name === CHANGE).map(({body}) => body)).toEqual([
    {quantity: 1, seller_id: 1, sku: 'TV-1'},
  ]);
});

test('a favourite that could not be stored leaves the line in the cart', async () => {
  const gateway = openLine(LINE);
  gateway.fail(STORE_FAVOURITE, 400, {message: 'Lista este plina'});
  await press('Cart/MoveToFavourites');
  await settle();
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Lista este plina');
  expect(gateway.names()).not.toContain(DELETE);
  expect(screen.queryByTestId('Cart/Busy')).toBeNull();
});

test('an opened-box unit leads to its product, and is stored as that favourite before it goes', async () => {
  const gateway = openLine(RESEALED);
  const storing = gateway.hold(STORE_FAVOURITE);
  gateway.answer(DELETE, {cart: {token: 'C1', cart_items: {}}});
  await press('Cart/MoveToFavourites');
  await settle();
  expect(gateway.names()).not.toContain(DELETE);
  await act(() => storing.answer({}));
  await settle();
  const [favourite, removal] = [STORE_FAVOURITE, DELETE].map(
    wanted => gateway.requests.find(({name}) => name === wanted)?.body,
  );
  expect([favourite, removal]).toEqual([{sku: 'TV-1'}, {sku: 'TV-1-R9', seller_id: 1}]);

  openLine(RESEALED);
  await press('Cart/Product');
  expect(screen.getByText('Pagina TV-1')).toBeVisible();
});

test('guests are asked to sign in before anything is moved', async () => {
  const gateway = openLine(LINE, null);
  await press('Cart/MoveToFavourites');
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(/^Trebuie sa fii autentificat/);
  expect(gateway.names()).toEqual([]);
});

test('a line is deleted only after the confirmation, and only once', async () => {
  const gateway = openLine(LINE);
  gateway.answer(DELETE, {cart: {token: 'C1', cart_items: {}}});
  await press('Cart/Delete');
  await press('cancelButton');
  expect(gateway.names()).not.toContain(DELETE);
  await press('Cart/Delete');
  await press('Cart/ConfirmDelete');
  await settle();
  expect(gateway.names().filter(name => name === DELETE)).toHaveLength(1);
});
