import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartLine} from '@/models/cart';
import {getCartInfoState} from '@/state/selectors';
import {store} from '@/state/store';
import {addWishlistProductSuccess, getWishlistIdsStart, getWishlistStart} from '@/state/wishlist/actions';
import {eventParams} from '@/tracking/eventParams';
import {trackProductAddToWishlist} from '@/tracking/tracking';

import {deleteProduct} from './deleteProduct';
import {changeItem} from './itemChange';
import {moveToWishlistProductForToLater} from './savedItems';
import {getProductSKUForResealed} from '../model/lineKinds';

/** Resolves to whether the line's product is a favourite. Of an open-box line that is the product, not the unit. */
const addFavourite = (line: CartLine, index: number) =>
  changeItem(line.sku, async () => {
    const sku = getProductSKUForResealed(line);
    await orvikAxiosInstance.post('/checkout/wishlist/item', {sku});
    trackProductAddToWishlist(sku, line, {source: 'cart', index}, eventParams('cart', 'checkout'));
    store.dispatch(addWishlistProductSuccess());
    addMessage('Produsul a fost adaugat in favorite', 'success');
    store.dispatch(getWishlistIdsStart());
    store.dispatch(getWishlistStart());
    return true;
  });

/** The line is removed from the cart only if its product has become a favourite. */
export async function moveLineToFavourites(line: CartLine, position: number) {
  if (await addFavourite(line, position)) {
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
