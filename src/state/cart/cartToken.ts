import {CART_TOKEN_KEY, readCartToken, readCustomerToken} from '@/gateway/storedTokens';
import type {Cart} from '@/models/cart';
import {appStorage} from '@/platform/storage';

/** A header takes nothing else: such a token would make every later request fail. */
const isSendable = (token: unknown) => typeof token === 'string' && /^[\x21-\x7e]+$/.test(token);

/** Whoever receives a cart keeps its token: the gateway finds the cart by it from then on. */
export function storeCartToken(cart: Pick<Cart, 'token'> | null | undefined) {
  if (cart && isSendable(cart.token)) {
    appStorage.set(CART_TOKEN_KEY, cart.token);
  }
}

/** Without a customer and without a cart of a guest there is no cart to ask for. */
export const hasStoredToken = async () => Boolean((await readCartToken()) ?? (await readCustomerToken()));
