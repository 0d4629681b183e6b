import type {Cart} from '@/models/cart';
import {appStorage, secureStorage} from '@/platform/storage';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {getCartErrorMessage, getCartSelection} from '../selectors';
import {createAppStore} from '../store';
import {
  getCartCountCall,
  setCartLoading,
  updateCartBilling,
  updateCartDelivery,
  updateCartStart,
  updateCartSuccess,
} from './actions';
import {DELIVERY_CHANGED_TO_RESERVATION} from './deliveryChangedMessage';

const CART = 'GET checkout/cart?collect_totals=1';
const ADDRESS = 'POST checkout/cart/address';
const cart: Cart = {token: 'C1', total: 10, sub_total: 10};

async function changeCart(...actions: Parameters<ReturnType<typeof createAppStore>['dispatch']>[0][]) {
  const store = createAppStore();
  actions.forEach(action => store.dispatch(action));
  await untilIdle();
  return store.getState();
}

beforeEach(async () => {
  await secureStorage.removeItem('userToken');
  appStorage.set('cartToken', 'C0');
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['read', {[CART]: {cart}}, cart, 'C1'],
  ['not read', {}, {...cart, total: 5}, 'C0'],
  ['missing in the answer', {[CART]: {}}, {...cart, total: 5}, 'C0'],
  ['sent with a token that no header takes', {[CART]: {cart: {...cart, token: 'C 1'}}}, {total: 10}, 'C0'],
])('a cart that is %s ends the spinners', async (_, script, expectedCart, expectedToken) => {
  scriptGateway(script);
  const {cartInfo, generalInfo} = await changeCart(
    updateCartSuccess({cart: {...cart, total: 5}}),
    setCartLoading(true),
    updateCartStart(),
  );
  expect(cartInfo).toMatchObject({cart: expectedCart, loadingCart: false});
  expect(generalInfo.loading).toBe(false);
  expect(appStorage.getString('cartToken')).toBe(expectedToken);
});

test('a cart that comes with the action is taken over without a request', async () => {
  const gateway = scriptGateway();
  expect((await changeCart(updateCartStart({cart}))).cartInfo.cart).toEqual(cart);
  expect(appStorage.getString('cartToken')).toBe('C1');
  expect(gateway.names()).toEqual([]);
});

test('each answer is a new cart, in which the lines that it leaves alone stay the same objects', () => {
  const store = createAppStore();
  const shownCart = () => store.getState().cartInfo.cart;
  const lines = () => shownCart()?.cart_items ?? {};
  const answer = (quantity: number) =>
    updateCartSuccess({
      cart: {
        ...cart,
        cart_items: {A1: {sku: 'A1', quantity: 1}, B2: {sku: 'B2', quantity}},
      } as unknown as Cart,
    });
  store.dispatch(answer(1));
  const before = lines();
  store.dispatch(answer(2));
  expect(lines().A1).toBe(before.A1);
  expect(lines().B2).toMatchObject({quantity: 2});

  const [earlierCart, earlierLines] = [shownCart(), lines()];
  store.dispatch(answer(2));
  expect(shownCart()).not.toBe(earlierCart);
  expect(lines()).toBe(earlierLines);
});

test('a line, a service or a pack without a quantity counts once', async () => {
  const pieces = {sku: 'A1', quantity: null, child_items: [{sku: 'S'}]};
  const odd = {
    ...cart,
    cart_items: {A1: pieces},
    bundle_items: {P: {id: 'P', products: []}},
  } as unknown as Cart;
  const {cart_items, bundle_items} = (await changeCart(updateCartStart({cart: odd}))).cartInfo.cart!;
  expect(cart_items?.A1).toMatchObject({quantity: 1, child_items: [{quantity: 1}]});
  expect(bundle_items?.P.quantity).toBe(1);
});

test('flags are flags and sellers are numbers, however the gateway writes them', async () => {
  const line = {sku: 'A1', seller_id: '12', disabled: '0'};
  const written = {...cart, cart_items: {A1_12: line}, virtual: '0', shipping_address: {same_as_shipping: 1}};
  expect((await changeCart(updateCartStart({cart: written as unknown as Cart}))).cartInfo.cart).toMatchObject(
    {
      cart_items: {A1_12: {seller_id: 12, disabled: false}},
      virtual: false,
      shipping_address: {same_as_shipping: true},
    },
  );
});

test('messages without a text are left out, plain texts name missing products', async () => {
  const messages = [{level: 3}, {message: 'Stoc limitat', level: 4}, null, 'Produsul A1 lipseste'];
  const odd = {...cart, messages, cart_items: {A1: {sku: 'A1', messages}}} as unknown as Cart;
  const shown = (await changeCart(updateCartStart({cart: odd}))).cartInfo.cart;
  expect(shown?.messages).toEqual([messages[1], {message: messages[3], level: 1, names_missing: true}]);
  expect(shown?.cart_items?.A1.messages).toEqual([messages[1]]);
});

test('nobody asks for a cart that can not exist yet', async () => {
  appStorage.remove('cartToken');
  const gateway = scriptGateway({[CART]: {cart}});
  expect((await changeCart(updateCartStart(), getCartCountCall())).cartInfo.cart).toBeNull();
  expect(gateway.names()).toEqual([]);
});

test('only the latest of two reads reaches the store', async () => {
  const gateway = scriptGateway();
  const store = createAppStore();
  const first = gateway.hold(CART);
  store.dispatch(updateCartStart());
  await untilIdle();
  gateway.answer(CART, {cart: {...cart, total: 20}});
  store.dispatch(updateCartStart());
  await first.answer({cart});
  expect(store.getState().cartInfo.cart?.total).toBe(20);
});

test('the number of products is 0 when the gateway names none', async () => {
  scriptGateway({'GET checkout/cart/products-count': {}});
  expect((await changeCart(getCartCountCall())).cartInfo.cartCount).toBe(0);
});

test.each([
  ['ship_to_store', 'reservation', 'reservation', DELIVERY_CHANGED_TO_RESERVATION],
  ['internal', 'reservation', 'reservation', null],
  ['reservation', 'reservation_with_same_day_delivery', 'reservation', null],
  ['internal', 'internal', 'internal', null],
] as const)(
  'asked for %s and given %s, the checkout goes on with %s',
  async (asked, given, type, message) => {
    scriptGateway({[ADDRESS]: {data: {...cart, shipping_method: given}}});
    const state = await changeCart(updateCartDelivery({city: 'Iasi'}, asked));
    expect(getCartSelection(state).deliveryMethod.type).toBe(type);
    expect(getCartErrorMessage(state)).toBe(message);
    expect(state.cartInfo.cart?.shipping_method).toBe(given);
    expect(appStorage.getString('cartToken')).toBe('C1');
  },
);

test.each([
  ['a refused billing address is reported', 442, {message: 'Cosul s-a modificat'}, 'Cosul s-a modificat'],
  ['a lost connection leaves no text', undefined, undefined, null],
])('%s', async (_, status, body, message) => {
  scriptGateway().fail(ADDRESS, status, body);
  const state = await changeCart(updateCartBilling({city: 'Iasi'}));
  expect(getCartErrorMessage(state)).toBe(message);
  expect(state.generalInfo.loading).toBe(false);
});
