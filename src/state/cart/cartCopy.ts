import type {AxiosResponse} from 'axios';

import {readCustomerToken} from '@/gateway/storedTokens';
import type {Cart} from '@/models/cart';

import {updateCartSuccess} from './actions';
import {readCartRecord} from './cartForm';
import {storeCartToken} from './cartToken';
import {customerSession} from '../session/customerRequests';

type HandOver = (action: ReturnType<typeof updateCartSuccess>) => void;

let handOver: HandOver = () => undefined;

/** Registered by each new store: dispatches the cart into it. */
export function connectCart(dispatch: HandOver) {
  handOver = dispatch;
}

let moment = 0;
let copyIsOf = 0;

/** A logical clock, to find out which of two responses contains the newer cart. */
export const nextMoment = () => (moment += 1);

/** False for a response from before a sign-in or sign-out, which contains another customer's cart. */
async function isForCurrentCustomer({config}: AxiosResponse): Promise<boolean> {
  const session = customerSession();
  const token = await readCustomerToken();
  return session === customerSession() && (config.headers.get('X-Customer-Token') ?? undefined) === token;
}

/** Replaces the cart in the store, and saves its token, which identifies the cart in requests. */
export function replaceCart(cart: Cart | null, knownSince = nextMoment()) {
  copyIsOf = knownSince;
  storeCartToken(cart);
  handOver(updateCartSuccess({cart: cart && readCartRecord(cart)}));
}

/** Replaces it with the cart of a response. Returns false if the store has a newer cart or another customer's. */
export async function takeOverCart(cart: Cart | null, answer: AxiosResponse, knownSince: number) {
  const isWanted = (await isForCurrentCustomer(answer)) && knownSince >= copyIsOf;
  if (isWanted) {
    replaceCart(cart, knownSince);
  }
  return isWanted;
}
