import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartLine} from '@/models/cart';
import {store} from '@/state/store';
import {
  addWishlistProductSuccess,
  getWishlistIdsStart,
  getWishlistStart,
  removeWishlistProductSuccess,
} from '@/state/wishlist/actions';
import {trackProductAddToWishlist, trackProductRemoveFromWishlist} from '@/tracking/tracking';

import {changeItem} from './itemChange';
import {eventParams} from './presentCart';

async function removeFavourite(sku: string, line: CartLine) {
  await orvikAxiosInstance.delete(`/checkout/wishlist/${encodeURIComponent(sku)}`);
  store.dispatch(removeWishlistProductSuccess());
  trackProductRemoveFromWishlist(line, eventParams('cart screen', 'cart'));
}

async function addFavourite(sku: string, line: CartLine, position = 0) {
  await orvikAxiosInstance.post('/checkout/wishlist/item', {sku});
  trackProductAddToWishlist(sku, line, {source: 'cart', index: position}, eventParams('cart', 'checkout'));
  store.dispatch(addWishlistProductSuccess());
  addMessage('Produsul a fost adaugat in favorite', 'success');
}

/** Makes a line's product a favourite, or no longer one. `sku` is the product's, also for a resealed line. */
export async function handleFavouriteToggle(
  sku: string,
  isInWishlist: boolean,
  line: CartLine,
  position?: number,
): Promise<boolean> {
  const isDone = await changeItem(line.sku, async () => {
    await (isInWishlist ? removeFavourite(sku, line) : addFavourite(sku, line, position));
    store.dispatch(getWishlistIdsStart());
    store.dispatch(getWishlistStart());
    return true;
  });
  return isDone ?? false;
}
