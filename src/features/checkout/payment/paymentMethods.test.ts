import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import type {Cart, ShippingMethod} from '@/models/cart';
import type {CheckoutPaymentMethod, PaymentMethodData} from '@/models/payments';
import {updateCartSuccess} from '@/state/cart/actions';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway} from '@/testing/scriptedGateway';

import {fetchPaymentMethods, setPaymentMethods, updateCartPaymentMethod} from './paymentMethods';

const PAYMENT = 'POST checkout/cart/paymentMethod';
const METHODS = 'GET checkout/cart/paymentMethod';

const method = (code: string, options?: CheckoutPaymentMethod['options']) => ({code, title: code, options});
const methods = [
  method('payu_cc', {has_reserve_in_store: true}),
  method('cash_on_delivery'),
  method('fintara', {has_ship_to_store: true}),
  method('pay_in_store_reservation', {has_reserve_in_store: true}),
];
const paidWith = (payment_code: string, more: object = {}) =>
  ({token: 'C1', total: 1, sub_total: 1, payment_method: {payment_code}, ...more}) as Cart;
const credit: PaymentMethodData = {payment_code: 'fintara', form_data: {income: '5000'}};

let store: ReturnType<typeof createAppStore>;
beforeEach(() => {
  store = createAppStore();
});
afterEach(() => jest.restoreAllMocks());

const untouched = {payment_code: 'payu_cc', form_data: {}};

test.each([
  ['internal', credit, 'payu_cc,cash_on_delivery,fintara', credit],
  [
    'internal',
    untouched,
    'payu_cc,cash_on_delivery,fintara',
    {payment_code: 'cash_on_delivery', form_data: {}},
  ],
  ['reservation', credit, 'payu_cc,pay_in_store_reservation', null],
  ['reservation', untouched, 'payu_cc,pay_in_store_reservation', untouched],
  ['ship_to_store', credit, 'fintara', credit],
  [null, credit, undefined, null],
] as [ShippingMethod | null, PaymentMethodData, string | undefined, PaymentMethodData | null][])(
  'offered for %s, after a choice',
  (type, choice, offered, expected) => {
    store.dispatch(updateCartSuccess({cart: paidWith('cash_on_delivery')}));
    store.dispatch(updatePaymentType(choice));
    setPaymentMethods(methods, type);
    const {filteredPaymentMethods, selectedPaymentMethod} = store.getState().cartSelection;
    expect(filteredPaymentMethods?.map(({code}) => code).join()).toBe(offered);
    expect(selectedPaymentMethod).toEqual(expected);
  },
);

test('a cart of services alone is paid as usual, whatever delivery was chosen for the cart before', () => {
  store.dispatch(updateCartSuccess({cart: paidWith('payu_cc', {virtual: 1})}));
  setPaymentMethods(methods, 'ship_to_store');
  const {filteredPaymentMethods} = store.getState().cartSelection;
  expect(filteredPaymentMethods?.map(({code}) => code)).toEqual(['payu_cc', 'cash_on_delivery', 'fintara']);
});

test('the checkout goes on only with a method that the shop has recorded', async () => {
  const gateway = scriptGateway({
    [PAYMENT]: {data: paidWith('fintara')},
    [METHODS]: {paymentMethods: methods},
  });
  jest.spyOn(messages, 'addMessage').mockImplementation();
  expect(await updateCartPaymentMethod(credit)).toBe(true);
  gateway.answer(PAYMENT, {data: paidWith('payu_cc')});
  expect(await updateCartPaymentMethod(credit)).toBe(false);
  expect(gateway.names()).not.toContain(METHODS);
  gateway.fail(PAYMENT, 400, {message: 'Venit insuficient'});
  expect(await updateCartPaymentMethod(credit)).toBe(false);
  // The method may no longer be available.
  expect(gateway.names()).toContain(METHODS);
});

test.each([
  ['takes them after 36 s', 36_000, methods],
  ['doesn’t wait for them for ever', 100_000, undefined],
])('a step that needs the payment methods %s', async (_, wait, expected) => {
  jest.useFakeTimers();
  const {answer} = scriptGateway().hold(METHODS);
  const methodsInTime = fetchPaymentMethods();
  await jest.advanceTimersByTimeAsync(wait);
  jest.useRealTimers();
  await answer({paymentMethods: methods});
  expect(await methodsInTime).toEqual(expected);
});
