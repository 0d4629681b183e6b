import {whenCartIsSettled} from '@/state/cart/changeCart';
import {readCart} from '@/state/cart/readCart';

import {currentCart} from './currentCart';

/** The cart as the backend holds it once the pending changes are made: another device may have changed it, too. */
export async function readLatestCart() {
  await whenCartIsSettled();
  await readCart();
  return currentCart();
}
