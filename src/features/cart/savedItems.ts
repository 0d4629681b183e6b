import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartAnswer} from '@/models/cart';
import type {Id} from '@/models/common';
import {getSaveForLaterProducts} from '@/state/cart/actions';
import {readSavedItems} from '@/state/cart/cartForm';
import {changeCart} from '@/state/cart/changeCart';
import type {SavedItemsAnswer} from '@/state/cart/types';
import {store} from '@/state/store';
import {getWishlistIdsStart, getWishlistStart} from '@/state/wishlist/actions';

import {changeItem} from './itemChange';

/** Asks for the items that are saved for later. A failure leaves the list as it is. */
export const fetchRestoreSaveItems = (): Promise<void> =>
  orvikAxiosInstance
    .get<SavedItemsAnswer>('checkout/cart/saved_item')
    .then(({data}) => void store.dispatch(getSaveForLaterProducts(readSavedItems(data))))
    .catch(() => undefined);

type Move = 'save' | 'restore' | 'move_to_wishlist';

async function moveItem(move: Move, sellerId: number, itemId: Id, sku: string): Promise<boolean> {
  const answer = await changeItem(sku, async () => {
    const body = {seller_id: sellerId, item_id: itemId};
    const moved = await changeCart(() =>
      orvikAxiosInstance.patch<CartAnswer>(`checkout/cart/item/${move}`, body),
    );
    const message = moved?.messages?.[0];
    if (message) {
      addMessage(message, 'success');
    }
    await fetchRestoreSaveItems();
    return moved;
  });
  return answer !== undefined;
}

/** From the cart to the list of items saved for later. */
export const saveProductForToLater = (sellerId: number, itemId: Id, sku: string) =>
  moveItem('save', sellerId, itemId, sku);

/** From that list back into the cart. */
export const removeProductForToLater = (sellerId: number, itemId: Id, sku: string) =>
  moveItem('restore', sellerId, itemId, sku);

/** From that list to the favourites. */
export async function moveToWishlistProductForToLater(sellerId: number, itemId: Id, sku: string) {
  const isMoved = await moveItem('move_to_wishlist', sellerId, itemId, sku);
  if (isMoved) {
    store.dispatch(getWishlistIdsStart());
    store.dispatch(getWishlistStart());
  }
  return isMoved;
}
