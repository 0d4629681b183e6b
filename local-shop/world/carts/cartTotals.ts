import type {CartVoucher} from '../../../src/models/cart';
import {share, sum, toBani, type Bani} from '../money';

/** What one seller asks for the cart's goods and their way to the customer. */
export interface SellerBill {
  sellerId: number;
  products: Bani;
  transport: {name: string; value: Bani}[];
  deposit: Bani;
}

export interface CartTotals {
  products: Bani;
  transport: Bani;
  deposit: Bani;
  discount: Bani;
  paymentFee: Bani;
  total: Bani;
  sellers: {sellerId: number; products: Bani; discount: Bani; paymentFee: Bani; total: Bani}[];
  /** What each voucher took off, in the order of the vouchers: 0 in the place of one that is gone. */
  voucherShares: Bani[];
}

const PERCENT_VOUCHER = 5;

/**
 * Vouchers pay for products only, one after the other, never more than is left to pay for them. The discount is
 * split among the sellers by the worth of their goods; the fee of the payment method goes to the first seller.
 */
export function addUp(
  bills: SellerBill[],
  vouchers: (CartVoucher | undefined)[],
  paymentFee: Bani,
): CartTotals {
  const products = sum(bills.map(bill => bill.products));
  let left = products;
  const voucherShares = vouchers.map(voucher => {
    if (!voucher) {
      return 0;
    }
    const worth =
      voucher.discount_type === PERCENT_VOUCHER
        ? Math.round((left * Number(voucher.discount_value)) / 100)
        : toBani(voucher.discount_value);
    const taken = Math.min(worth, left);
    left -= taken;
    return taken;
  });
  const discount = products - left;
  const discounts = share(
    discount,
    bills.map(bill => bill.products),
  );
  const sellers = bills.map((bill, index) => {
    const fee = index === 0 ? paymentFee : 0;
    const transport = sum(bill.transport.map(({value}) => value));
    return {
      sellerId: bill.sellerId,
      products: bill.products,
      discount: discounts[index],
      paymentFee: fee,
      total: bill.products + transport + bill.deposit + fee - discounts[index],
    };
  });
  return {
    products,
    transport: sum(bills.flatMap(bill => bill.transport.map(({value}) => value))),
    deposit: sum(bills.map(bill => bill.deposit)),
    discount,
    paymentFee: bills.length > 0 ? paymentFee : 0,
    total: sum(sellers.map(({total}) => total)),
    sellers,
    voucherShares,
  };
}
