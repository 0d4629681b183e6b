import type {Cart, CartVoucher} from '@/models/cart';

/** The codes that the cart holds, as it spells them. */
export const getAppliedVouchers = (coupons: Cart['coupons']): string[] => (coupons ? coupons.split(',') : []);

/** Codes for everybody, which the cart offers for some of its products. */
export const getExtraVouchers = (available: CartVoucher[] = []): CartVoucher[] =>
  available.filter(({is_generic}) => is_generic);

/** The customer's own. */
export const getAccountVouchers = (available: CartVoucher[] = []): CartVoucher[] =>
  available.filter(({is_generic}) => !is_generic);
