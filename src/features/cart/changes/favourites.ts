import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CartLine} from '@/models/cart';
import {getCartInfoState} from '@/state/selectors';
import {store} from '@/state/store';
import {
  addWishlistProductSuccess,
  getWishlistIdsStart,
  getWishlistStart,
  removeWishlistProductSuccess,
} from '@/state/wishlist/actions';
import {trackProductAddToWishlist, trackProductRemoveFromWishlist} from '@/tracking/tracking';

import {deleteProduct} from './deleteProduct';
import {changeItem} from './itemChange';
import {getProductSKUForResealed} from '../model/lineKinds';
import {eventParams} from '../model/currentCart';
import {moveToWishlistProductForToLater} from './savedItems';

async function removeFavourite(sku: string, line: CartLine) {
  await orvikAxiosInstance.delete(pathOf`/checkout/wishlist/${sku}`);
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

/** The line is removed from the cart only if its product has become a favourite. */
export async function moveLineToFavourites(line: CartLine, position: number) {
  if (await handleFavouriteToggle(getProductSKUForResealed(line), false, line, position)) {
    await deleteProduct(line);
  }
}

/** The same for an item that was saved for later. */
export async function moveSavedItemToFavourites(item: CartLine) {
  const isMoved = await moveToWishlistProductForToLater(item.seller_id, item.id, item.sku);
  const isStillSaved = getCartInfoState(store.getState()).saveForLaterProducts?.data?.items?.some(
    ({id}) => id === item.id,
  );
  // The backend may already have removed it from the saved items.
  if (isMoved && isStillSaved) {
    await deleteProduct(item, null, true);
  }
}
