import {CART_TOKEN_KEY, readCartToken, readCustomerToken} from '@/gateway/storedTokens';
import type {Cart} from '@/models/cart';
import {appStorage} from '@/platform/storage';

import {customerSession} from '../session/customerRequests';

/** A header takes nothing else: such a token would make every later request fail. */
const isSendable = (token: unknown) => typeof token === 'string' && /^[\x21-\x7e]+$/.test(token);

/** Saves a cart's token, which identifies the cart in further requests. */
export function storeCartToken(cart: Pick<Cart, 'token'> | null | undefined) {
  if (cart && isSendable(cart.token)) {
    appStorage.set(CART_TOKEN_KEY, cart.token);
  }
}

/** Whether there can be a cart: for a signed-in customer, or a guest with a cart token. */
export const hasStoredToken = async () => Boolean((await readCartToken()) ?? (await readCustomerToken()));

/** For a change that the old cart refuses because it has expired. Its token stays until there is a new cart. */
export async function withoutCartToken<Result>(change: () => Promise<Result>): Promise<Result> {
  const session = customerSession();
  const token = await readCartToken();
  appStorage.remove(CART_TOKEN_KEY);
  try {
    return await change();
  } catch (error) {
    // Another tab may have begun a new cart, or the customer has signed out.
    if (token && !appStorage.getString(CART_TOKEN_KEY) && session === customerSession()) {
      storeCartToken({token});
    }
    throw error;
  }
}
