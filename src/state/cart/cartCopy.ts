import type {AxiosResponse} from 'axios';

import {readCustomerToken} from '@/gateway/storedTokens';
import type {Cart} from '@/models/cart';

import {customerSession} from '../session/customerRequests';
import {updateCartSuccess} from './actions';
import {readCartRecord} from './cartForm';
import {storeCartToken} from './cartToken';

type HandOver = (action: ReturnType<typeof updateCartSuccess>) => void;

let handOver: HandOver = () => undefined;

/** Every new store says how a cart reaches it. */
export function connectCart(dispatch: HandOver) {
  handOver = dispatch;
}

let moment = 0;
let copyIsOf = 0;

/** Moments count up. They tell which of two carts the shop knew later. */
export const nextMoment = () => (moment += 1);

/** A guest's answer that arrives after the sign-in says nothing about the customer's cart. */
async function isForPresentCustomer({config}: AxiosResponse): Promise<boolean> {
  const session = customerSession();
  const token = await readCustomerToken();
  return session === customerSession() && (config.headers.get('X-Customer-Token') ?? undefined) === token;
}

/** Puts a cart in the place of the app's copy and keeps its token, by which the shop finds the cart. */
export function replaceCart(cart: Cart | null, knownSince = nextMoment()) {
  copyIsOf = knownSince;
  storeCartToken(cart);
  handOver(updateCartSuccess({cart: cart && readCartRecord(cart)}));
}

/** Does so with the cart of an answer. False: the copy is newer than that cart, or belongs to somebody else. */
export async function takeOverCart(cart: Cart | null, answer: AxiosResponse, knownSince: number) {
  const isWanted = (await isForPresentCustomer(answer)) && knownSince >= copyIsOf;
  if (isWanted) {
    replaceCart(cart, knownSince);
  }
  return isWanted;
}
