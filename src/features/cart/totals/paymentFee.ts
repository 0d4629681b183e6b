import type {Cart} from '@/models/cart';
import {toBani} from '@/utils/prices';

/** What the payment method costs for the whole cart, in lei. The shop names the sum, the part of each seller, or both. */
export function paymentFee(cart: Cart | null | undefined): number {
  const {payment_tax = [], payment_tax_total} = cart?.payment_method?.additional_data ?? {};
  return payment_tax_total || payment_tax.reduce((sum, {value}) => sum + (toBani(value) || 0), 0) / 100;
}
