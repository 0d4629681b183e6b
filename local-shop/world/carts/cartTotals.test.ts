/*
 * Runs addUp over a table of small carts and compares the discount and the total, in bani. Each
 * case also checks that the sellers' parts add up to the same sums, so no ban is lost or invented
 * in splitting.
 */
import {addUp, type SellerBill} from './cartTotals';
import type {CartVoucher} from '../../../src/models/cart';

const bill = (sellerId: number, products: number, transport = 0, deposit = 0): SellerBill => ({
  sellerId,
  products,
  deposit,
  transport: transport ? [{name: 'Transport', value: transport}] : [],
});
/**
 * Fixed values are in lei, while bills are in bani: a voucher of 50 takes off 5000.
 */
const voucher = (discount_type: number, discount_value: number): CartVoucher => ({
  code: 'X',
  title: 'X',
  expiration_date: '2030-01-01',
  discount_type,
  discount_value,
});
const FIXED = 4;
const PERCENT = 5;
const BALANCE = 7;

describe('the totals of a cart', () => {
  // The fee in the first case vanishes because no seller is there to bear it. In the third, 5% of
  // 999 is 49.95, rounded to 50. In the fourth, 5000 is left after the first voucher, and 10% of
  // that makes 5500 in all.
  it.each([
    ['nothing', [], [], 1500, 0, 0],
    ['products, transport, deposit and fee', [bill(1, 10_000, 1999, 50)], [], 1500, 0, 13_549],
    ['a percentage with half a ban', [bill(1, 999)], [voucher(PERCENT, 5)], 0, 50, 949],
    [
      'a percentage of what the first voucher left',
      [bill(1, 10_000)],
      [voucher(FIXED, 50), voucher(PERCENT, 10)],
      0,
      5500,
      4500,
    ],
    [
      'a balance above the price: transport stays to pay',
      [bill(1, 10_000, 1999)],
      [voucher(BALANCE, 150)],
      0,
      10_000,
      1999,
    ],
    [
      'a discount over sellers that does not divide',
      [bill(1, 3333), bill(12, 3333), bill(25, 3334)],
      [voucher(FIXED, 10)],
      0,
      1000,
      9000,
    ],
  ] as const)('%s', (_case, bills, vouchers, fee, discount, total) => {
    const totals = addUp([...bills], [...vouchers], fee);
    expect(totals).toMatchObject({discount, total});
    const parts = totals.sellers.reduce((sum, seller) => sum + seller.total, 0);
    const discounts = totals.sellers.reduce((sum, seller) => sum + seller.discount, 0);
    expect([parts, discounts]).toEqual([total, discount]);
    expect(totals.products + totals.transport + totals.deposit + totals.paymentFee - totals.discount).toBe(
      total,
    );
  });
});
