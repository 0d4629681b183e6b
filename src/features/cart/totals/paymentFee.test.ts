import {readCartRecord} from '@/state/cart/cartForm';

import {paymentFee} from './paymentFee';
import {getVendorTotal} from '../model/vendorTotals';

const cartWith = (additional_data: object) =>
  readCartRecord({token: 'C1', payment_method: {payment_code: 'cash_on_delivery', additional_data}});

test.each([
  ['a list', {payment_tax: [{seller_id: 1, value: 9.99}]}, 9.99, 9.99],
  ['a record with its sum', {payment_tax: {value: 9.99, '1': {seller_id: 1, value: 9.99}}}, 9.99, 9.99],
  ['the sum alone', {payment_tax: {value: 9.99}}, 9.99, undefined],
  ['the sum beside the list', {payment_tax: [{seller_id: 1, value: 5}], payment_tax_total: 5}, 5, 5],
  ['nothing', {payment_tax: []}, 0, undefined],
])('the fee of the payment method counts once, told as %s', (_, told, whole, ofSeller) => {
  const cart = cartWith(told);
  expect(paymentFee(cart)).toBe(whole);
  expect(getVendorTotal({cart}, 1).paymentTax).toBe(ofSeller);
});
