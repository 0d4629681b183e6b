import {NOT_FOUND_STATUS_CODE} from '@/constants/constants';
import {hasStatus} from '@/gateway/hasStatus';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartAnswer} from '@/models/cart';

import {nextMoment, takeOverCart} from './cartCopy';
import {hasStoredToken} from './cartToken';

/**
 * Loads the cart into the store, unless there can't be one yet. The response is ignored if a change has returned a
 * newer cart meanwhile.
 */
export async function readCart(): Promise<void> {
  if (await hasStoredToken()) {
    const asked = nextMoment();
    const answer = await orvikAxiosInstance
      .get<Partial<CartAnswer>>('/checkout/cart?collect_totals=1')
      .catch(async error => {
        if (hasStatus(error, NOT_FOUND_STATUS_CODE)) {
          // The cart has expired. Callers still get the failure: they take an empty cart for one that was ordered.
          await takeOverCart(null, error.response, asked);
        }
        throw error;
      });
    if (answer.data?.cart === undefined) {
      // Not an empty cart: that would be `null` or a record without lines.
      throw new Error('The response contains no cart');
    }
    await takeOverCart(answer.data.cart, answer, asked);
  }
}
