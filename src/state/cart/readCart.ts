import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {isReplacedRequest} from '@/gateway/pendingRequests';
import type {CartAnswer} from '@/models/cart';

import {nextMoment, takeOverCart} from './cartCopy';
import {hasStoredToken} from './cartToken';

let latestRead: Promise<void> = Promise.resolve();

async function askForCart() {
  if (await hasStoredToken()) {
    const asked = nextMoment();
    const answer = await orvikAxiosInstance.get<Partial<CartAnswer>>('/checkout/cart?collect_totals=1');
    if (answer.data?.cart !== undefined) {
      await takeOverCart(answer.data.cart, answer, asked);
    }
  }
}

/**
 * Asks the shop for the cart, unless there can't be one yet. When it is done the store holds the newest cart that the
 * app knows: an answer that a change has overtaken is dropped.
 */
export function readCart(): Promise<void> {
  const read: Promise<void> = askForCart().catch(error => {
    // The gateway's client has sent a later, identical request in its place.
    if (isReplacedRequest(error) && latestRead !== read) {
      return latestRead;
    }
    throw error;
  });
  latestRead = read;
  return read;
}
