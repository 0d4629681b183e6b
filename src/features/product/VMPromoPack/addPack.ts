import {isAxiosError} from 'axios';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartAnswer} from '@/models/cart';
import type {BundleMember} from '@/models/product';
import {changeCart} from '@/state/cart/changeCart';

type AddedPack = {
  count: number;
  /** All failures were connection errors. */
  isConnectionLost: boolean;
};

/** Adds the products of a pack to the cart one by one, and continues after a failure. */
export async function addPack(members: readonly BundleMember[], sellerId: number): Promise<AddedPack> {
  const failures: unknown[] = [];
  for (const {sku} of members) {
    try {
      await changeCart(() =>
        orvikAxiosInstance.post<CartAnswer>('/checkout/cart/item', {sku, quantity: 1, seller_id: sellerId}),
      );
    } catch (error) {
      failures.push(error);
    }
  }
  return {
    count: members.length - failures.length,
    isConnectionLost: failures.length > 0 && failures.every(error => isAxiosError(error) && !error.response),
  };
}
