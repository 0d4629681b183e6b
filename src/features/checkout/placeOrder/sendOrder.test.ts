import {setGlobalServices} from '@/app/start/setGlobalServices';
import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import {addProduct} from '@/features/cart/changes/addProduct';
import {deleteProduct} from '@/features/cart/changes/deleteProduct';
import {loadOrdersPage} from '@/features/orders/orderRequests';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Cart} from '@/models/cart';
import {navigationRef} from '@/navigation/navigate';
import {appStorage, secureStorage} from '@/platform/storage';
import {finishOrder, setAdyenResultData, updateCartSuccess} from '@/state/cart/actions';
import {LONGEST_WAIT} from '@/state/cart/changeCart';
import {updateBillingAddress, updateDeliveryAddress, updatePaymentType} from '@/state/cartSelection/actions';
import {loadingFinish, setOrderId} from '@/state/general/actions';
import {logOutUserStart, postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway} from '@/testing/scriptedGateway';

import {confirmOrder} from './confirmOrder';
import {forgetOrder, keepOrder, keptOrder} from './keptOrder';
import {resumeOrder} from './resumeOrder';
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
  cart_items: {A_1: {id: 1, sku: 'A', seller_id: 1, quantity: 1}},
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

setGlobalServices();

beforeEach(async () => {
  await secureStorage.removeItem('userToken');
  appStorage.set('cartToken', 'C1');
  forgetOrder();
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
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(undefined);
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
  expect([ordersSent(), stage()]).toEqual([1, 'unclear']);
  void placed.answer({order, payment_form_data: null});
  await wait(2000);
  expect(opened.mock.calls[0][0].routes[1].params.order).toMatchObject(order);
});

const disabled = {...cart, cart_items: {A_1: {...cart.cart_items!.A_1, disabled: 1}}};
const legalEntity = {...home, customer_type: 2};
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
    updateCartSuccess({cart: {...cart, billing_address: legalEntity, bundle_items: withVoucher} as never}),
  );
  await sendOrder();
  expect(gateway.names()).toEqual([]);
  expect(shown.mock.calls[0][0]).toMatch(/doar de catre persoane fizice/);
});

test.each([
  [
    'an order isn’t sent at a price that only that cart tells',
    100.11,
    0,
    [expect.stringMatching(/^Valoarea/)],
  ],
  ['nobody is asked to try again when the order is sent', 100.1, 1, []],
])('after a lost answer the cart is requested again: %s', async (_, total, orders, said) => {
  gateway.fail(PAYMENT);
  gateway.answer(CART, {cart: {...cart, total}});
  await sendOrder();
  expect(ordersSent()).toBe(orders);
  expect(shown.mock.calls.flat()).toEqual(said);
});

test.each([
  ['nobody is signed in', () => undefined],
  ['the next customer has the same cart', () => store.dispatch(updateCartSuccess({cart}))],
])('a session that ends on the way sends no order when afterwards %s', async (_, goOn) => {
  const answer = gateway.hold(ADDRESS);
  const sent = sendOrder();
  await wait();
  store.dispatch(logOutUserStart());
  goOn();
  void answer.answer({data: cart});
  await wait();
  await sent;
  expect(gateway.names().filter(name => name.startsWith('POST'))).toEqual([ADDRESS]);
  expect([stage(), shown.mock.calls.length]).toEqual([null, 0]);
});

test('checks that take too long neither change the cart nor say anything afterwards', async () => {
  gateway.hold(ADDRESS);
  gateway.answer(CART, {cart: {...cart, shipping_method: 'reservation'}});
  void sendOrder();
  await wait(3 * LONGEST_WAIT);
  expect(gateway.names().filter(name => name.startsWith('POST'))).toEqual([ADDRESS]);
  expect(shown.mock.calls).toEqual([[expect.stringMatching(/^Magazinul raspunde greu/)]]);
});

test('an order is sent on a day when each check of the cart takes nearly as long as it may', async () => {
  let pending = gateway.hold(ADDRESS);
  void sendOrder();
  for (const next of [ADDRESS, PAYMENT, ORDER]) {
    await wait(LONGEST_WAIT - 1000);
    const following = gateway.hold(next);
    void pending.answer({data: cart});
    pending = following;
  }
  await wait();
  expect([ordersSent(), shown.mock.calls.length]).toEqual([1, 0]);
});

const elsewhere = {...home, street: 'Str. Veche 9'};
const company = {...home, street: 'Bd. Unirii 4', company: 'Alfa SRL'};

test.each([
  ['the cart has the addresses that are shown', {}, 1, /^Adresa incompleta/],
  ['the cart has another delivery address', {shipping_address: elsewhere}, 0, /^Adresa de livrare aleasa/],
  ['the cart has another billing address', {billing_address: elsewhere}, 0, /^Adresa de facturare aleasa/],
])('after refused addresses, %s', async (_, inCart, orders, message) => {
  store.dispatch(updateBillingAddress(company));
  store.dispatch(updateCartSuccess({cart: {...cart, billing_address: company}}));
  gateway.fail(ADDRESS, 400, {message: 'Adresa incompleta'});
  gateway.answer(CART, {cart: {...cart, billing_address: company, ...inCart}});
  await sendOrder();
  expect(ordersSent()).toBe(orders);
  expect(shown.mock.lastCall[0]).toMatch(message);
});

test('the shown addresses are saved before the order, each as what it is, not those of the cart', async () => {
  store.dispatch(updateDeliveryAddress(elsewhere));
  store.dispatch(updateBillingAddress(company));
  await sendOrder();
  const saved = gateway.requests.filter(({name}) => name === ADDRESS).map(({body}) => body);
  expect(saved).toEqual([
    expect.objectContaining({address_type: 2, street: elsewhere.street}),
    expect.objectContaining({address_type: 1, street: company.street}),
  ]);
});

test('the older checkout, which saves no address again, bills nobody but whom it shows', async () => {
  gateway.answer(CART, {cart: {...cart, billing_address: {...home, customer_type: 2, company: 'Alfa SRL'}}});
  await sendOrder({olderCheckout: {telephone: '0722'}});
  expect(ordersSent()).toBe(0);
  expect(shown.mock.lastCall[0]).toMatch(/^Adresa de facturare s-a modificat/);
});

test.each([
  ['as they are', 100.1, 100.1, [], 1],
  ['as they are, where they finance only a part of the total', 90, 90, [], 1],
  ['as the shop offers them for a total that has changed', 90, 100.1, [100.1], 1],
  ['only while they are offered', 90, undefined, [], 0],
])('the chosen instalments are sent %s', async (_, chosen, offered, saved, orders) => {
  const plan = (credit_amount?: number) => ({installments_no: 3, loan_simulation: {credit_amount}});
  const paid = {...cart, payment_method: {payment_code: 'oney_facilypay', form_data: plan(chosen)}} as Cart;
  const installments = offered ? [{installments_no: 4}, plan(offered)] : [];
  gateway.answer(CART, {cart: paid});
  gateway.answer('GET checkout/cart/paymentMethod', {
    paymentMethods: [{code: 'oney_facilypay', options: {installments}}],
  });
  gateway.answer(ADDRESS, {data: paid});
  store.dispatch(updatePaymentType(null));
  for (const olderCheckout of [undefined, {telephone: '0722'}]) {
    gateway.requests.length = 0;
    store.dispatch(updateCartSuccess({cart: paid}));
    store.dispatch(finishOrder());
    await sendOrder({olderCheckout});
    const payments = gateway.requests.filter(({name}) => name === PAYMENT).map(({body}) => body);
    expect(payments).toMatchObject(saved.map(amount => ({form_data: plan(amount)})));
    expect(ordersSent()).toBe(orders);
  }
});

test('a cart that costs something is not ordered as free of charge', async () => {
  const free = {...cart, payment_method: {payment_code: 'no_payment_required'}} as Cart;
  gateway.answer(ADDRESS, {data: free});
  gateway.answer(PAYMENT, {data: free});
  gateway.answer('GET checkout/cart/paymentMethod', {paymentMethods: [{code: 'payu_cc'}]});
  store.dispatch(updateCartSuccess({cart: free}));
  await sendOrder();
  expect(ordersSent()).toBe(0);
  expect(shown.mock.lastCall[0]).toMatch(/^Metoda de plata s-a modificat/);
});

describe.each([
  ['the checkout', {}],
  ['the older checkout', {olderCheckout: {telephone: '0722'}}],
])('%s orders nothing but what it shows, whatever another window has changed:', (_, options) => {
  test.each([
    ['total', {total: 9999.99}, /^Valoarea cosului/],
    ['delivery address', {shipping_address: elsewhere}, /^Adresa de livrare s-a modificat/],
    ['payment', {payment_method: {payment_code: 'payu_wire'}}, /^Metoda de plata s-a modificat/],
    ['product at the same price', {cart_items: {B_1: {id: 2, sku: 'B', seller_id: 1}}}, /^Produsele din cos/],
  ])('%s', async (__, changed, message) => {
    gateway.answer(PAYMENT, {data: {...cart, ...changed}});
    gateway.answer(CART, {cart: {...cart, ...changed}});
    await sendOrder(options);
    expect(ordersSent()).toBe(0);
    expect(shown.mock.lastCall[0]).toMatch(message);
  });
});

const ORDERS = 'GET oms/orders?page_no=1';
const listed = {id: 5, increment_id: '7001', grand_total: '100.10', created_at: new Date().toISOString()};
const emptied = {cart: {token: 'C2', total: 0}};

const signIn = (id: number) => store.dispatch(postLoginSuccess({customer: {id} as never}));
/** The screen that was opened, with the order's number. */
const result = () => {
  const [, route] = opened.mock.lastCall?.[0].routes ?? [];
  return [route?.name, route?.params?.order?.increment_id ?? store.getState().generalInfo.orderId];
};

test.each([
  ['the connection breaks', undefined, 'registered', 'CartConfirmationScreen'],
  ['the browser repeats the request by itself', 442, 'registered', 'CartConfirmationScreen'],
  ['the request takes too long', 408, 'registered', 'CartConfirmationScreen'],
  ['the request counts as a repetition', 409, 'registered', 'CartConfirmationScreen'],
  ['there are too many requests', 429, 'registered', 'CartConfirmationScreen'],
  ['the gateway waits too long', 504, 'pending_payment', 'UnfinishedPaymentScreen'],
])('the number of a placed order is shown when %s', async (_, status, status_code, screen) => {
  signIn(7);
  gateway.fail(ORDER, status, {message: 'Coșul tău este gol.'});
  gateway.answer(CART, emptied);
  gateway.answer(ORDERS, {orders: [{...listed, status_code}]});
  await sendOrder();
  expect(result()).toEqual([screen, '7001']);
  expect([ordersSent(), stage(), shown.mock.calls.length]).toEqual([1, null, 0]);
});

test('the number of the order before is not taken for that of this one', async () => {
  signIn(7);
  store.dispatch(setOrderId('7001'));
  gateway.fail(ORDER);
  gateway.answer(CART, emptied);
  gateway.answer(ORDERS, {orders: [listed]});
  await sendOrder();
  expect(opened.mock.lastCall?.[0].routes[1].params.order.increment_id).toBe('');
});

test('a guest, who has no list of orders, reads that the order was sent', async () => {
  gateway.fail(ORDER);
  gateway.answer(CART, emptied);
  await sendOrder();
  expect(result()).toEqual(['CartConfirmationScreen', '']);
});

test.each([
  ['a lost connection', undefined, /^Comanda nu a fost trimisa/],
  ['a failure of the server', 502, /Te rugam sa reincerci/],
  ['a refusal', 400, /Te rugam sa reincerci/],
])('an order that was not placed after %s can be sent again', async (_, status, message) => {
  gateway.fail(ORDER, status);
  gateway.answer(CART, {cart});
  const sent = sendOrder();
  await wait(12_000);
  await sent;
  expect(shown.mock.calls.map(([text]) => text)).toEqual([expect.stringMatching(message)]);
  expect([stage(), keptOrder()]).toEqual([null, undefined]);
});

const MAY_BE_PLACED = [expect.stringMatching(/^Nu am primit confirmarea comenzii/), 'info'];

test.each([
  ['the connection breaks after 20 s', undefined, 20_000, MAY_BE_PLACED],
  ['the gateway gives up after 30 s', 504, 30_000, MAY_BE_PLACED],
  ['the connection breaks at once', undefined, 0, [expect.stringMatching(/^Comanda nu a fost trimisa/)]],
])('an order that a slow shop does not have when %s', async (_, status, time, said) => {
  const {fail} = gateway.hold(ORDER);
  void sendOrder();
  await wait(time);
  const found = gateway.hold(CART);
  void fail(status);
  await wait(12_000);
  void found.answer({cart});
  await wait(5000);
  expect([stage(), shown.mock.calls]).toEqual([null, [said]]);
});

test('an order that the shop finishes after the connection has broken is shown, and gets nothing added', async () => {
  gateway.fail(ORDER);
  gateway.answer(CART, {cart});
  const sent = sendOrder();
  await wait(4000);
  expect(stage()).toBe('unclear');
  expect(await addProduct({sku: 'B', quantity: 1})).toBeUndefined();
  expect(gateway.names()).not.toContain('POST checkout/cart/item');
  expect(shown.mock.calls).toEqual([[expect.stringMatching(/^Inca verificam comanda/)]]);
  gateway.answer(CART, emptied);
  await wait(4000);
  await sent;
  expect(result()).toEqual(['CartConfirmationScreen', '']);
});

test('an order is kept when maintenance answers the repetition of its request', async () => {
  gateway.fail(ORDER, 444);
  gateway.fail(CART, 444);
  await sendOrder();
  expect([stage(), keptOrder()?.order.total]).toEqual([null, 100.1]);
});

test('while the shop can not be asked, the order may stand: it is not sent again, and shown once it is found', async () => {
  gateway.fail(ORDER);
  gateway.fail(CART);
  const sent = sendOrder();
  await wait();
  expect(stage()).toBe('unclear');
  void sendOrder();
  await wait();
  gateway.answer(CART, emptied);
  gateway.answer('GET catalog/brands', {});
  await orvikAxiosInstance.get('catalog/brands');
  await wait(3000);
  await sent;
  expect(result()).toEqual(['CartConfirmationScreen', '']);
  expect([ordersSent(), stage()]).toEqual([1, null]);
});

test.each([
  ['of the order', ORDER, 'unclear', 1],
  ['of the checks before it', ADDRESS, null, 0],
])('the loader ends when the answer %s does not come', async (_, request, left, orders) => {
  gateway.hold(request);
  void sendOrder();
  await wait(LONGEST_WAIT + 100);
  expect([stage(), ordersSent()]).toEqual([left, orders]);
});

test('an order that is answered after 36 s is confirmed', async () => {
  const {answer} = gateway.hold(ORDER);
  gateway.answer(CART, {cart});
  void sendOrder();
  await wait(36_000);
  void answer({order});
  await wait(2000);
  expect(result()).toEqual(['CartConfirmationScreen', '7001']);
  expect([stage(), shown.mock.calls]).toEqual([null, []]);
});

test.each([
  ['it is placed', emptied, 'CartConfirmationScreen', []],
  ['while it is still in the cart, it may be placed yet', {cart}, undefined, [MAY_BE_PLACED]],
])('an order that is never answered is looked for: %s', async (_, after, opens, said) => {
  signIn(7);
  gateway.hold(ORDER);
  gateway.answer(CART, after);
  gateway.answer(ORDERS, {orders: [listed]});
  void sendOrder();
  await wait(95_000);
  expect([result()[0], stage(), shown.mock.calls]).toEqual([opens, null, said]);
});

test('the store holds the changed cart before the message with the button to it is shown', async () => {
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
  ['the session ends before the answer', [logOutUserStart], true, 1],
  ['the session ends right after it', [logOutUserStart], false, 1],
  [
    'another customer signs in',
    [logOutUserStart, () => postLoginSuccess({customer: {id: 8} as never})],
    false,
    0,
  ],
])('%s: only whoever has ordered reads the number', async (_, actions, isBefore, confirmations) => {
  signIn(7);
  const placed = gateway.hold(ORDER);
  void sendOrder();
  await wait();
  const steps = [
    () => void placed.answer({order}),
    () => actions.forEach(action => store.dispatch(action())),
  ];
  for (const step of isBefore ? steps.reverse() : steps) {
    step();
    await wait(100);
  }
  await wait(1000);
  expect([opened.mock.calls.length, stage()]).toEqual([confirmations, null]);
});

describe('an order whose number was not seen is shown when the shop opens again', () => {
  const placed = {customerId: null, order: order as never, isForClient: false, isUnpaid: false, sentAt: 0};
  const unanswered = {...placed, order: {...order, increment_id: '', items: [{sku: 'A'}]} as never};

  test.each([
    ['after maintenance', placed, ['CartConfirmationScreen', '7001']],
    ['after a reload of the payment page', {...placed, isUnpaid: true}, ['UnfinishedPaymentScreen', '7001']],
    ['after a reload before the answer', unanswered, ['CartConfirmationScreen', '']],
  ])('%s', async (_, kept, shownResult) => {
    gateway.answer(CART, emptied);
    keepOrder(kept);
    await resumeOrder();
    expect(result()).toEqual(shownResult);
    expect(stage()).toBeNull();
  });

  test.each([
    ['it has been paid elsewhere', 'registered', ['CartConfirmationScreen', undefined]],
    ['it is still unpaid', 'pending_payment', ['UnfinishedPaymentScreen', false]],
    ['the shop can not tell', undefined, ['UnfinishedPaymentScreen', true]],
    ['a guest has no list that tells', null, ['UnfinishedPaymentScreen', true]],
  ])('an order whose payment page is gone: %s', async (_, status_code, expected) => {
    if (status_code !== null) {
      signIn(7);
    }
    if (status_code) {
      gateway.answer(ORDERS, {orders: [{...listed, status_code}]});
    } else {
      gateway.hold(ORDERS);
    }
    keepOrder({...placed, customerId: 7, isUnpaid: true});
    void resumeOrder();
    await wait(6000);
    const [, {name, params}] = opened.mock.lastCall?.[0].routes ?? [];
    expect([name, params.isUnclear]).toEqual(expected);
  });

  test.each([
    [
      'the shop’s page that pays it again',
      false,
      {name: 'WebViewScreen', path: '/plateste-comanda/a1'},
      true,
    ],
    ['the form that pays it again', false, {name: 'AdyenRetryPaymentScreen'}, true],
    ['that form, before its number is known', false, {name: 'AdyenRetryPaymentScreen'}, false],
    ['another page', true, {name: 'WebViewScreen', params: {url: 'https://bank.example'}}, false],
  ] as const)('above %s: %s', async (_, isShown, route, hasNumber) => {
    gateway.answer(CART, emptied);
    jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({key: '', ...route});
    keepOrder(hasNumber ? {...placed, isUnpaid: true} : unanswered);
    await resumeOrder();
    expect([opened.mock.calls.length > 0, keptOrder() !== undefined]).toEqual([isShown, isShown]);
  });

  test('a paid order is not called unpaid because the account requests the same list of orders', async () => {
    signIn(7);
    gateway.hold(ORDERS);
    keepOrder({...placed, customerId: 7, isUnpaid: true});
    void resumeOrder();
    await wait();
    gateway.answer(ORDERS, {orders: [{...listed, status_code: 'registered'}]});
    void loadOrdersPage(1);
    await wait();
    expect(result()).toEqual(['CartConfirmationScreen', '7001']);
  });

  test.each([
    ['may be placed yet', 0, 4000, /^Nu am primit confirmarea comenzii/],
    ['was not placed', 90_000, 1000, /^Comanda ta nu a fost inregistrata/],
  ])('an order that the shop doesn’t have %s, %i ms after it was sent', async (_, age, pending, message) => {
    gateway.answer(CART, {cart});
    keepOrder({...unanswered, sentAt: Date.now() - age});
    void resumeOrder();
    await wait(pending);
    expect([stage(), shown.mock.calls.length]).toEqual(['unclear', 0]);
    await wait(10_000);
    expect([stage(), keptOrder(), opened.mock.calls.length]).toEqual([null, undefined, 0]);
    expect(shown.mock.calls).toEqual([
      [expect.stringMatching(message), 'info', 'Inapoi in cos', expect.any(Function)],
    ]);
  });

  test.each([
    ['taken its product out of', emptied],
    ['added its product again to', {cart}],
  ])('it may have been placed if the shopper has %s the cart meanwhile', async (_, changed) => {
    signIn(7);
    keepOrder({...unanswered, customerId: 7});
    gateway.answer('DELETE checkout/cart/item', changed);
    await deleteProduct({sku: 'B', seller_id: 1});
    gateway.answer(CART, changed);
    gateway.answer(ORDERS, {orders: [listed]});
    void resumeOrder();
    await wait(5000);
    expect(shown.mock.calls).toEqual([MAY_BE_PLACED]);
    expect([opened.mock.calls.length, stage(), keptOrder()]).toEqual([0, null, undefined]);
  });

  test('it is shown only once it is known whether the customer is still signed in', async () => {
    await secureStorage.setItem('userToken', 'T7');
    keepOrder({...placed, customerId: 7});
    void resumeOrder();
    await wait();
    expect(opened).not.toHaveBeenCalled();
    store.dispatch(logOutUserStart());
    await wait();
    expect(result()).toEqual(['CartConfirmationScreen', '7001']);
  });

  test('after a restart of the app a pending order is left to its own request', async () => {
    const answer = gateway.hold(ORDER);
    void sendOrder();
    await wait();
    store = createAppStore();
    await resumeOrder();
    expect([shown.mock.calls.length, keptOrder()?.order.total]).toEqual([0, 100.1]);
    void answer.answer({order});
    await wait(2000);
    expect(result()).toEqual(['CartConfirmationScreen', '7001']);
  });

  test('during maintenance, when no screen can open, the order is kept for later', async () => {
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
    await sendOrder();
    await wait(1000);
    expect([opened.mock.calls.length, stage(), keptOrder()?.order.increment_id]).toEqual([0, null, '7001']);
  });
});
