import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartAnswer, CartLine} from '@/models/cart';
import type {Id} from '@/models/common';
import {changeCart} from '@/state/cart/changeCart';
import {eventParams} from '@/tracking/eventParams';
import {trackProductRemoveFromCart} from '@/tracking/tracking';

import {changeItem} from './itemChange';
import {fetchRestoreSaveItems} from './savedItems';
import {correctDeletedTopUp} from './topUpPhone';
import {currentCart} from '../model/currentCart';

type RemovedLine = Pick<CartLine, 'sku' | 'seller_id'> &
  Partial<Pick<CartLine, 'seller_name' | 'quantity' | 'additional_data'>> & {id?: Id};

/** Removes a line, a whole promo pack, or an item that was saved for later. A failure is silent: the line stays. */
export async function deleteProduct(
  line: RemovedLine,
  bundleId?: Id | null,
  fromSavedList = false,
): Promise<CartAnswer | undefined> {
  const {sku, seller_id, seller_name, quantity = 1} = line;
  const initialCart = currentCart();
  const isPack = bundleId !== undefined && bundleId !== null;
  const path = isPack ? '/checkout/cart/bundle' : '/checkout/cart/item';
  const data = {...(isPack ? {bundle_id: bundleId} : {sku}), seller_id};
  const answer = await changeItem(
    isPack ? bundleId : sku,
    async () => {
      try {
        return await changeCart(() => orvikAxiosInstance.delete<CartAnswer>(path, {data}));
      } finally {
        if (fromSavedList) {
          await fetchRestoreSaveItems();
        }
      }
    },
    () => undefined,
  );
  if (answer && !fromSavedList) {
    if (line.additional_data?.zivuzer) {
      await correctDeletedTopUp(line, initialCart);
    }
    const product = isPack ? {bundle_id: bundleId} : {sku};
    trackProductRemoveFromCart(
      {payload: {...product, seller_id, seller_name}, meta: {actionQuantity: quantity, initialCart}},
      eventParams('delete item', 'checkout'),
    );
  }
  return answer;
}
