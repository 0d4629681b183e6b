import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {isUnanswered} from '@/gateway/isUnanswered';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {retryWhenReachable} from '@/gateway/reachability';
import type {CartAnswer} from '@/models/cart';
import type {Id} from '@/models/common';
import {getSaveForLaterProducts} from '@/state/cart/actions';
import {readSavedItems} from '@/state/cart/cartForm';
import {changeCart} from '@/state/cart/changeCart';
import type {SavedItemsAnswer} from '@/state/cart/types';
import {store} from '@/state/store';
import {getWishlistIdsStart, getWishlistStart} from '@/state/wishlist/actions';

import {changeItem} from './itemChange';

/** Reloads the saved items. The list stays visible meanwhile. */
export async function fetchRestoreSaveItems(): Promise<void> {
  try {
    const {data} = await orvikAxiosInstance.get<SavedItemsAnswer>('checkout/cart/saved_item');
    store.dispatch(getSaveForLaterProducts(readSavedItems(data)));
  } catch (error) {
    if (isUnanswered(error)) {
      void retryWhenReachable(fetchRestoreSaveItems);
    }
  }
}

type Move = 'save' | 'restore' | 'move_to_wishlist';

async function moveItem(move: Move, sellerId: number, itemId: Id, sku: string): Promise<boolean> {
  const answer = await changeItem(sku, async () => {
    const body = {seller_id: sellerId, item_id: itemId};
    try {
      const moved = await changeCart(() =>
        orvikAxiosInstance.patch<CartAnswer>(`checkout/cart/item/${move}`, body),
      );
      const message = moved?.messages?.[0];
      if (message) {
        addMessage(message, 'success');
      }
      return moved;
    } finally {
      // Also after a failure: the request may have succeeded and only its response been lost.
      await fetchRestoreSaveItems();
    }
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
