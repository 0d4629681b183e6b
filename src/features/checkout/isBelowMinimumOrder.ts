import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import type {Cart} from '@/models/cart';
import {toBani} from '@/utils/prices';

/** Whether the cart is below the minimum order value. If so, shows a message. */
export function isBelowMinimumOrder({sub_total, sub_total_min_amount_restriction: least}: Cart): boolean {
  const isTooSmall = Boolean(least && sub_total && toBani(sub_total) < toBani(least));
  if (isTooSmall) {
    addMessage(`Valoarea produselor din cos se afla sub limita minima a unei comenzi: ${least} lei.`);
  }
  return isTooSmall;
}
