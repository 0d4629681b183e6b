/*
 * Tests the payment object without any screen: each test calls `submit`, `addDetails`, `fail`,
 * `complete` or `leave` in the order in which a form might, with a fake form that records `handle`
 * and `hide`. The scripted gateway decides what the shop answers and when. The outcome is read
 * from three spies: `confirmOrder` once an order exists, `addMessage` for errors, and `onClosed`
 * when the form ends without an order. By default the order asks for a bank step and the details
 * then authorise the payment.
 */
import {setGlobalServices} from '@/app/start/setGlobalServices';
import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import type {Cart} from '@/models/cart';
import {updateCartSuccess} from '@/state/cart/actions';
import {logOutUserStart, postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {createOrderPayment} from './orderPayment';
import * as confirmation from '../placeOrder/confirmOrder';

const ORDER = 'POST v2/checkout/order';
const DETAILS = 'POST payment/details';

const order = {increment_id: '7001', total: 100, items: []};
/**
 * Wraps the data at the path where `submit` looks for the payment result.
 */
const placedWith = (data: object) => ({order, payment_form_data: {payment_result: {type: 3, data}}});
const asksBank = placedWith({resultCode: 'ChallengeShopper', action: {paymentData: 'P1'}});

const card = {paymentMethod: {type: 'scheme', sealedCard: 'S1'}};
/**
 * `fail` turns this code into 'Cancelled' and any other into 'Error'.
 */
const cancelled = {errorCode: 'canceledByShopper'};

setGlobalServices();
let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;
let confirm: jest.SpyInstance;
let shown: jest.SpyInstance;
const form = {handle: jest.fn(), hide: jest.fn()};
const onClosed = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  gateway = scriptGateway({[ORDER]: asksBank, [DETAILS]: {data: {resultCode: 'Authorised'}}});
  store = createAppStore();
  const cart = {cart_items: {A_1: {sku: 'A', additional_data: {zivuzer: {}}}}, total: 100};
  store.dispatch(updateCartSuccess({cart: cart as unknown as Cart}));
  // This spy still calls the real function, while the one on `addMessage` replaces it with an
  // empty one.
  confirm = jest.spyOn(confirmation, 'confirmOrder');
  shown = jest.spyOn(messages, 'addMessage').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

const begin = () => createOrderPayment(onClosed);
/**
 * Compares the whole list of calls, so a second confirmation fails the test too.
 */
const confirmedWith = (adyenResultCode: string) =>
  expect(confirm.mock.calls).toEqual([[{order: expect.objectContaining(order), adyenResultCode}]]);

test('an order is sent with the card, goes through the bank and is confirmed with the result', async () => {
  const payment = begin();
  // The second call comes while the first awaits its answer. `isAnswerAwaited` is set before the
  // first await, so the second returns without a request.
  await Promise.all([payment.submit({}, card, form), payment.submit({}, card, form)]);
  expect(gateway.requests.filter(({name}) => name === ORDER).map(({body}) => body)).toEqual([
    {payment_data: card},
  ]);
  expect(form.handle).toHaveBeenCalledWith({paymentData: 'P1'});
  expect(store.getState().cartInfo).toMatchObject({orderStage: 'paying', adyenResultData: {order}});

  await payment.addDetails({details: {a: 1}}, form);
  expect(gateway.requests.at(-1)?.body).toEqual({type: 'adyen_cc', details: {a: 1}});
  // `hide(true)` tells the form that the payment succeeded.
  expect(form.hide.mock.calls).toEqual([[true]]);
  confirmedWith('Authorised');
  expect(store.getState().cartInfo.orderStage).toBeNull();
});

test.each<[string, string, (payment: ReturnType<typeof begin>) => unknown]>([
  ['the shopper closes the form', 'Cancelled', payment => payment.fail(cancelled, form)],
  ['the form fails', 'Error', payment => payment.fail({errorCode: 'invalidAction'}, form)],
  ['the screen closes', 'Cancelled', payment => payment.leave()],
])('once it is ordered, the shopper reads the number when %s', async (_, result, happens) => {
  const payment = begin();
  await payment.submit({}, card, form);
  happens(payment);
  // The screen unmounts after each of these events, so `leave` comes on top. `isOver` is already
  // set then, and the order is confirmed only once.
  payment.leave();
  // The shop is asked about the payment before the confirmation opens, so the result isn't there
  // yet when `leave` returns.
  await untilIdle();
  confirmedWith(result);
  expect(shown).not.toHaveBeenCalled();
});

test('the form that the shopper closes doesn’t stay open while the shop is asked for the payment', async () => {
  store.dispatch(postLoginSuccess({customer: {id: 7} as never}));
  const payment = begin();
  await payment.submit({}, card, form);
  // Holds the list of orders back, so that the state between closing and the answer can be
  // checked.
  const asked = gateway.hold('GET oms/orders?page_no=1');
  payment.fail(cancelled, form);
  await untilIdle();
  // `closeWith` hides the form before `end` waits for the shop; the confirmation has to wait for
  // the answer.
  expect([form.hide.mock.calls, confirm.mock.calls]).toEqual([[[false]], []]);
  await asked.answer({orders: [{id: 5, increment_id: '7001', status_code: 'registered'}]});
  confirmedWith('Authorised');
});

test('the number of a placed order is shown although the session ends before it is paid', async () => {
  const payment = begin();
  await payment.submit({}, card, form);
  store.dispatch(logOutUserStart());
  payment.leave();
  await untilIdle();
  confirmedWith('Cancelled');
});

// Three ways to end up without a result code. Each reaches `end` with an empty result, so only the
// list of orders can tell whether the payment was made. Every one is combined with the four states
// below.
describe.each<[string, (payment: ReturnType<typeof begin>) => unknown]>([
  [
    'the bank’s answer is lost',
    payment => {
      gateway.fail(DETAILS);
      return payment.addDetails({}, form);
    },
  ],
  [
    'the bank’s answer is empty',
    payment => {
      gateway.answer(DETAILS, {});
      return payment.addDetails({}, form);
    },
  ],
  ['the form says nothing of the payment', payment => payment.complete({}, form)],
])('when %s, the customer’s list of orders tells of the payment:', (_, happens) => {
  // Only 'registered' counts as paid here. The other rows leave the result undefined, and the
  // order is then shown as unpaid instead of confirmed.
  test.each([
    ['it was made', 'registered', 'Authorised'],
    ['it was not yet', 'pending_payment', undefined],
    ['the order was cancelled for want of it', 'canceled', undefined],
    ['nobody can tell', undefined, undefined],
  ])('%s', async (__, status_code, result) => {
    const showUnpaid = jest.spyOn(confirmation, 'showUnpaidOrder');
    store.dispatch(postLoginSuccess({customer: {id: 7} as never}));
    const payment = begin();
    await payment.submit({}, card, form);
    // In the last row the list gets no scripted answer.
    if (status_code) {
      gateway.answer('GET oms/orders?page_no=1', {orders: [{id: 5, increment_id: '7001', status_code}]});
    }
    await happens(payment);
    await untilIdle();
    if (result) {
      confirmedWith(result);
    } else {
      expect([showUnpaid.mock.calls, confirm.mock.calls]).toEqual([[['7001', true]], []]);
    }
  });
});

test('a payment that the shop refuses has failed', async () => {
  const payment = begin();
  await payment.submit({}, card, form);
  // A 422 is a clear answer, unlike a lost connection, so `addDetails` makes it 'Error' instead of
  // leaving the result empty.
  gateway.fail(DETAILS, 422);
  await payment.addDetails({}, form);
  await untilIdle();
  confirmedWith('Error');
});

// The answer decides: one without an `action` brings its own result, which wins over the closing.
// One with an `action` needs a form that is gone, so the remembered 'Cancelled' is used.
test.each([
  ['the payment needs nothing more', placedWith({resultCode: 'Authorised'}), 'Authorised'],
  ['the bank would ask', asksBank, 'Cancelled'],
])('a form that closes while the order is sent: %s', async (_, answer, result) => {
  // Must come before `submit`, or the order would be answered at once.
  const placed = gateway.hold(ORDER);
  const payment = begin();
  const submitted = payment.submit({}, card, form);
  await untilIdle();
  payment.fail(cancelled, form);
  expect(form.hide).toHaveBeenCalledTimes(1);
  // While the answer is pending, closing only remembers its result; whether there is an order is
  // not known yet.
  expect(onClosed).not.toHaveBeenCalled();
  await placed.answer(answer);
  await submitted;
  confirmedWith(result);
});

// The number is how many messages are shown: none when the shopper closes the form, one when it
// fails.
test.each([
  ['is closed', cancelled, 0],
  ['fails', {errorCode: 'noPaymentMethod'}, 1],
])('nothing is ordered when the form %s before it has a card', async (_, error, messageCount) => {
  const payment = begin();
  payment.fail(error, form);
  // `fail` has already ended the payment, so this late card is ignored.
  await payment.submit({}, card, form);
  expect(gateway.names()).not.toContain(ORDER);
  expect([shown.mock.calls.length, onClosed.mock.calls.length]).toEqual([messageCount, 1]);
  expect(confirm).not.toHaveBeenCalled();
});

test('a refused order closes the form without a confirmation and shows the reason', async () => {
  // `sendOrder` shows the shop's reason and returns no order, so `end` hides the form and calls
  // `onClosed`.
  gateway.fail(ORDER, 400, {message: 'Stoc epuizat'});
  await begin().submit({}, card, form);
  expect(shown.mock.calls[0][0]).toBe('Stoc epuizat');
  expect(form.hide).toHaveBeenCalledWith(false);
  expect([onClosed.mock.calls.length, confirm.mock.calls.length]).toEqual([1, 0]);
});
