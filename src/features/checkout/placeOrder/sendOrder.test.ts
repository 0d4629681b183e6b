import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import type {Cart} from '@/models/cart';
import {navigationRef} from '@/navigation/navigate';
import {appStorage, secureStorage} from '@/platform/storage';
import {setAdyenResultData, updateCartSuccess} from '@/state/cart/actions';
import {LONGEST_WAIT} from '@/state/cart/changeCart';
import {updateBillingAddress, updateDeliveryAddress} from '@/state/cartSelection/actions';
import {loadingFinish} from '@/state/general/actions';
import {logOutUserStart} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway} from '@/testing/scriptedGateway';

import {confirmOrder} from './confirmOrder';
import {sendOrder} from './sendOrder';

const ADDRESS = 'POST checkout/cart/address';
const PAYMENT = 'POST checkout/cart/paymentMethod';
const ORDER = 'POST v2/checkout/order';
const CART = 'GET checkout/cart?collect_totals=1';

const home = {street: 'Str. Mare 1', city: 'Iasi', country_code: 'RO', customer_type: 1} as const;
const cart = {
  token: 'C1',
  total: 100.1,
  sub_total: 100.1,
  shipping_method: 'internal',
  shipping_address: home,
  billing_address: home,
  payment_method: {payment_code: 'payu_cc'},
  cart_items: {A_1: {id: 1, sku: 'A', seller_id: 1}},
} as unknown as Cart;
const order = {increment_id: '7001', total: 100.1, items: []};

let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;
let shown: jest.SpyInstance;
let opened: jest.SpyInstance;

const ordersSent = () => gateway.names().filter(name => name === ORDER).length;
/** The confirmation opens one second after the response. */
const wait = (ms = 50) => jest.advanceTimersByTimeAsync(ms);
const stage = () => store.getState().cartInfo.orderStage;

beforeEach(async () => {
  await secureStorage.removeItem('userToken');
  appStorage.set('cartToken', 'C1');
  gateway = scriptGateway({
    [ADDRESS]: {data: cart},
    [PAYMENT]: {data: cart},
    [ORDER]: {order, payment_form_data: null},
    [CART]: {cart: {token: 'C2', total: 0, sub_total: 0}},
  });
  store = createAppStore();
  store.dispatch(updateCartSuccess({cart}));
  store.dispatch(updateDeliveryAddress(home));
  store.dispatch(updateBillingAddress(home));
  shown = jest.spyOn(messages, 'addMessage').mockImplementation();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(undefined as never);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  opened = jest.spyOn(navigationRef, 'reset').mockImplementation();
  jest.useFakeTimers();
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('an order is sent once, however often the button is pressed and whatever answers meanwhile', async () => {
  store.dispatch(setAdyenResultData({order: order as never}));
  const placed = gateway.hold(ORDER);
  void sendOrder();
  void sendOrder();
  await wait();
  expect(store.getState().cartInfo.adyenResultData).toBeNull();
  store.dispatch(loadingFinish());
  void sendOrder();
  void placed.answer({order, payment_form_data: null});
  await wait();
  void sendOrder();
  await wait();
  expect([ordersSent(), stage()]).toEqual([1, 'sending']);
  expect(store.getState().cartInfo.cart?.token).toBe('C2');

  await wait(1000);
  expect(opened.mock.calls[0][0].routes.map(({name}: {name: string}) => name)).toEqual([
    'Tab',
    'CartConfirmationScreen',
  ]);
  expect([ordersSent(), stage()]).toEqual([1, null]);
});

test('an order whose answer is late is not sent again, and is confirmed when the answer comes', async () => {
  const placed = gateway.hold(ORDER);
  void sendOrder();
  await wait(LONGEST_WAIT + 100);
  void sendOrder();
  await wait();
  expect([ordersSent(), stage()]).toEqual([1, 'sending']);
  void placed.answer({order, payment_form_data: null});
  await wait(2000);
  expect(opened.mock.calls[0][0].routes[1].params.order).toMatchObject(order);
});

const disabled = {...cart, cart_items: {A_1: {...cart.cart_items!.A_1, disabled: 1}}};
const company = {...home, customer_type: 2};
const withVoucher = {
  P_1: {id: 'P', seller_id: 1, products: [{sku: 'B', child_items: [{sku: 'BYBRABLAAFM'}]}]},
};

test.each([
  ['a product is sold out', ADDRESS, disabled, /^Ai in cos produse indisponibile/],
  ['the delivery has changed', ADDRESS, {...cart, shipping_method: 'reservation'}, /^Ne pare rau, metoda/],
  ['it costs a ban more than the customer saw', PAYMENT, {...cart, total: 100.11}, /^Valoarea cosului/],
])('nothing is ordered when %s', async (_, request, changed, message) => {
  gateway.answer(request, {data: changed});
  await sendOrder();
  expect(ordersSent()).toBe(0);
  expect(shown.mock.calls[0][0]).toMatch(message);
  expect(stage()).toBeNull();
});

test('a company can not pay with a voucher of the environment fund, not even for a product in a pack', async () => {
  store.dispatch(
    updateCartSuccess({cart: {...cart, billing_address: company, bundle_items: withVoucher} as never}),
  );
  await sendOrder();
  expect(gateway.names()).toEqual([]);
  expect(shown.mock.calls[0][0]).toMatch(/doar de catre persoane fizice/);
});

test('an order isn’t sent at a price that only the cart read after a lost answer tells', async () => {
  gateway.fail(PAYMENT);
  gateway.answer(CART, {cart: {...cart, total: 100.11}});
  await sendOrder();
  expect(ordersSent()).toBe(0);
  expect(shown.mock.calls).toEqual([['Valoarea cosului a suferit modificari.']]);
});

test('a session that ends on the way sends no order', async () => {
  const answer = gateway.hold(ADDRESS);
  const sent = sendOrder();
  await wait();
  store.dispatch(logOutUserStart());
  void answer.answer({data: cart});
  await wait();
  await sent;
  expect([ordersSent(), stage(), shown.mock.calls.length]).toEqual([0, null, 0]);
});

test('refused addresses do not stop the order: the shop decides', async () => {
  gateway.fail(ADDRESS, 400, {message: 'Adresa incompleta'});
  gateway.answer(CART, {cart});
  await sendOrder({agreesToLastOnShelf: false});
  expect(gateway.requests.find(({name}) => name === ORDER)?.body).toEqual({
    reserve_last_product_on_shelf_user_agreement: false,
  });
});

test.each([
  ['has taken it', {token: 'C2', total: 0}, /^Conexiunea s-a intrerupt/],
  ['has not taken it', cart, /Te rugam sa reincerci/],
])('a server that fails over an order and %s: the customer is told', async (_, left, message) => {
  gateway.fail(ORDER, 504);
  gateway.answer(CART, {cart: left});
  await sendOrder();
  expect(shown.mock.calls.map(([text]) => text)).toEqual([expect.stringMatching(message)]);
});

test.each([
  ['at once', {[CART]: {cart: {token: 'C2', total: 0}}}],
  ['with the next try, once there is a connection', {[ADDRESS]: {data: {token: 'C2', total: 0}}}],
])('an order whose answer was lost is not sent again: the customer learns of it %s', async (_, known) => {
  gateway.fail(ORDER);
  gateway.fail(CART);
  Object.entries(known).forEach(([name, body]) => gateway.answer(name, body));
  if (ADDRESS in known) {
    gateway.answer(ADDRESS, {data: cart});
    await sendOrder();
    expect(shown).not.toHaveBeenCalled();
    gateway.answer(ADDRESS, known[ADDRESS]);
  }
  await sendOrder();
  expect(shown.mock.calls).toEqual([[expect.stringMatching(/^Conexiunea s-a intrerupt/), 'info']]);
  expect([ordersSent(), stage()]).toEqual([1, null]);
});

test('a changed cart is there before the customer is sent to it', async () => {
  gateway.fail(ORDER, 442, {message: 'Cosul s-a modificat'});
  gateway.answer(CART, {cart: {...cart, total: 50}});
  shown.mockImplementation(() => expect(store.getState().cartInfo.cart?.total).toBe(50));
  await sendOrder();
  expect(shown).toHaveBeenCalledWith('Cosul s-a modificat', 'error', 'Inapoi in cos', expect.any(Function));
  expect(stage()).toBeNull();
});

test('a payment that goes on in the app is the caller’s, and no other order is sent until it is confirmed', async () => {
  const answer = {
    order,
    payment_form_data: {payment_result: {type: 3, data: {resultCode: 'Pending', action: {}}}},
  };
  gateway.answer(ORDER, answer);
  expect(await sendOrder({paymentData: {a: 1}})).toMatchObject(answer);
  await sendOrder();
  expect([ordersSent(), stage(), opened.mock.calls.length]).toEqual([1, 'paying', 0]);
  confirmOrder({adyenResultCode: 'Authorised'});
  expect(stage()).toBeNull();
});

test('a consultant orders for a client, whose identification is all that is sent', async () => {
  const request = `${ORDER}?sales_consultant_id=9`;
  gateway.answer(request, {order});
  await sendOrder({
    newsletters: [{id: 1, subscribe: true}],
    consultantCustomer: {sales_consultant_id: 9, email: '', customer_id: 4},
  });
  expect(gateway.requests.find(({name}) => name === request)?.body).toEqual({customer_id: 4});
});

test.each([
  ['before the answer', true],
  ['right after it', false],
])('whoever signs out %s sees no confirmation', async (_, isBefore) => {
  const placed = gateway.hold(ORDER);
  void sendOrder();
  await wait();
  const steps = [() => void placed.answer({order}), () => void store.dispatch(logOutUserStart())];
  for (const step of isBefore ? steps.reverse() : steps) {
    step();
    await wait(100);
  }
  await wait(1000);
  expect([opened.mock.calls.length, stage()]).toEqual([0, null]);
});
