/*
 * Checks the order totals with hand-made lines, suborders and invoices that carry just the fields
 * the functions read. The casts let these partial objects pass as full models.
 */
import type {Invoice, OrderItem} from '@/models/orders';

import {
  getDiscountAmount,
  getOrderPaymentTax,
  getOrderTotalProductsNo,
  getSuborderInvoices,
} from './orderTotals';

const line = (price: number, qty_ordered: number, row_total: number, additional_data = {}) =>
  ({price, qty_ordered, row_total, additional_data}) as OrderItem;

// In the first case 3 × 99.99 is 299.97, less 269.97 paid leaves 30. The pack counts its price
// once, so 50 − 45 gives 5, although two were ordered.
test.each([
  ['several pieces', [line(99.99, 3, 269.97)], 30],
  ['a pack, whose price is that of all pieces', [line(50, 2, 45, {bundle_info: {id: 7}})], 5],
  ['dearer than listed', [line(10, 1, 12.5)], -2.5],
  ['amounts that binary numbers only come near', [line(1.1, 3, 3.3), line(0.1, 3, 0.3)], 0],
  ['no lines', [], 0],
])('discount: %s', (_case, items, discount) => {
  expect(getDiscountAmount({items})).toBe(discount);
});

test('pieces are counted over all sellers, also those of packs', () => {
  // Each seller has 2 + 0 + 1 = 3 pieces, so two sellers make 6.
  const items = [line(50, 2, 45, {bundle_info: {id: 7}}), line(1, 0, 0), line(1, 1, 1)];
  expect(getOrderTotalProductsNo({suborders: [{items}, {items}] as never})).toBe(6);
  expect(getOrderTotalProductsNo({})).toBe(0);
});

test('the order’s payment fee counts only when no seller has a share', () => {
  const payment = {additional_data: {payment_tax_total: 19.99}};
  expect(getOrderPaymentTax({payment, suborders: [{}, {}] as never})).toBe(19.99);
  // The one share of 5 is enough to leave the order's 19.99 out, even though the second seller has
  // none.
  expect(getOrderPaymentTax({payment, suborders: [{payment_tax: 5}, {}] as never})).toBe(5);
  expect(getOrderPaymentTax({})).toBe(0);
});

test('each seller has its own invoices, and those of nobody', () => {
  const invoices = [{online_sale_id: '1234-12'}, {online_sale_id: '1234-7'}, {}, {online_sale_id: '1234'}];
  const positions = (sellerId: number) =>
    getSuborderInvoices(invoices as Invoice[], sellerId).map(invoice => invoices.indexOf(invoice));
  // The part after the dash is compared as a number. '1234' has no such part and fits no seller,
  // while the invoice at index 2 has no sale number and fits all three.
  expect([12, 7, 3].map(positions)).toEqual([[0, 2], [1, 2], [2]]);
});
