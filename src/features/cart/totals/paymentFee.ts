import type {Cart} from '@/models/cart';
import {toBani} from '@/utils/prices';

/** The payment fee of the whole cart, in lei. The backend sends the sum, each seller's share, or both. */
export function paymentFee(cart: Cart | null | undefined): number {
  const {payment_tax = [], payment_tax_total} = cart?.payment_method?.additional_data ?? {};
  return payment_tax_total || payment_tax.reduce((sum, {value}) => sum + (toBani(value) || 0), 0) / 100;
}
