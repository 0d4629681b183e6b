import type {Cart} from '@/models/cart';
import type {CheckoutPaymentMethod} from '@/models/payments';

import {isUnfinished, offeredPayment, shownMethods} from './olderPayment';

const method = (code: string, options: CheckoutPaymentMethod['options'] = {}): CheckoutPaymentMethod => ({
  code,
  title: code,
  options,
});
const shown = (codes: string[], cart: object = {}) =>
  shownMethods(
    codes.map(code =>
      method(code, {
        has_ship_to_store: code === 'payu_wire',
        has_reserve_in_store: code === 'pay_in_store_reservation',
      }),
    ),
    cart as Cart,
  ).map(({code}) => code);

test.each([
  [
    ['payu_cc', 'ipay', 'fintara', 'cash'],
    ['payu_cc', 'fintara', 'ipay', 'cash'],
  ],
  [
    ['fintara', 'payu_cc', 'ipay'],
    ['ipay', 'fintara', 'payu_cc'],
  ],
  [
    ['ipay', 'payu_cc'],
    ['ipay', 'payu_cc'],
  ],
  [['payu_cc', 'pay_in_store_reservation'], ['payu_cc']],
])('loyalty points stand beside the credit: %s', (codes, expected) => {
  expect(shown(codes)).toEqual(expected);
});

test('a delivery to a store offers the payment methods for stores, or all if there are none', () => {
  const cart = {shipping_address: {store_location_id: 7}};
  expect(shown(['payu_cc', 'payu_wire'], cart)).toEqual(['payu_wire']);
  expect(shown(['payu_cc', 'ipay'], cart)).toEqual(['payu_cc', 'ipay']);
  // This store has the goods in stock and reserves them.
  const reserved = {...cart, shipping_method: 'reservation'};
  expect(shown(['payu_wire', 'pay_in_store_reservation'], reserved)).toEqual(['pay_in_store_reservation']);
  expect(shown(['cash_on_delivery', 'payu_wire'], reserved)).toEqual(['payu_wire']);
});

test('a choice that this customer can’t pay with gives way to the first other method', () => {
  const methods = [method('cash_on_delivery', {warning: {'2': 'Doar persoane fizice'}}), method('payu_wire')];
  const cash = {payment_code: 'cash_on_delivery', form_data: {}};
  expect(offeredPayment(methods, cash, 1)).toBe(cash);
  expect(offeredPayment(methods, cash, 2)).toEqual({payment_code: 'payu_wire', form_data: {}});
  expect(offeredPayment([], cash, 1)).toBeUndefined();
});

test('an instalment plan has to be selected only where there are any', () => {
  const oney = (installments: object[]) => method('oney_facilypay', {installments: installments as never});
  const choice = {payment_code: 'oney_facilypay', form_data: {}};
  expect([[{installments_no: 3}], []].map(plans => isUnfinished(choice, [oney(plans)]))).toEqual([
    true,
    false,
  ]);
});
