import {CanceledError, isAxiosError, isCancel, type AxiosResponse} from 'axios';

import {NOT_FOUND_STATUS_CODE} from '@/constants/constants';
import {RefusalError} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {isUnanswered} from '@/gateway/isUnanswered';
import {retryWhenReachable} from '@/gateway/reachability';
import type {Cart} from '@/models/cart';
import type {ErrorBody} from '@/models/common';
import {browserTabs} from '@/platform/browserTabs';

import {logFailure} from '../logFailure';
import {customerSession} from '../session/customerRequests';
import type {AppStore} from '../store';
import {connectCart, nextMoment, takeOverCart} from './cartCopy';
import {hasStoredToken, withoutCartToken} from './cartToken';
import {noteProductChange} from './productChanges';
import {readCart} from './readCart';

/** In ms. After this time without a response, the next change is sent. */
export const LONGEST_WAIT = 15_000;

const ORDER_UNCLEAR =
  'Inca verificam comanda pe care ai trimis-o. Poti modifica cosul imediat ce aflam raspunsul magazinului.';

/** There was no response in time. The change may still succeed. */
export class LateAnswerError<Answer = unknown> extends Error {
  constructor(readonly answer: Promise<AxiosResponse<Answer>>) {
    super('The shop has not answered in time');
    this.name = 'LateAnswerError';
  }
}

let lastChange: Promise<unknown> = Promise.resolve();
let isOrderUnclear = () => false;
let shownCart = (): Cart | null | undefined => null;

/** Connects a new store, and resets the queue, so that pending changes of the old one don't delay new changes. */
export function startCartQueue({dispatch, getState}: AppStore) {
  lastChange = Promise.resolve();
  isOrderUnclear = () => getState().cartInfo.orderStage === 'unclear';
  shownCart = () => getState().cartInfo.cart;
  connectCart(dispatch);
}

/** Signing in merges the guest's cart, so pending changes of it must finish first. */
export const whenCartIsSettled = () => lastChange;

/** Resolves with `late()` if the request isn't settled in time. `longestWait` in ms. */
export function inTime<Answer>(
  request: Promise<Answer>,
  late: () => Answer | Promise<Answer>,
  longestWait = LONGEST_WAIT,
): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<Answer>(resolve => {
    timer = setTimeout(() => resolve(late()), longestWait);
  });
  return Promise.race([request, limit]).finally(() => clearTimeout(timer));
}

/** Never rejects: offline, the cart is reloaded once the connection is back. A late cart is still taken over. */
const readCartAgain = () =>
  inTime(
    readCart().catch(error => {
      logFailure('The cart could not be read after a change', error);
      if (isUnanswered(error)) {
        void retryWhenReachable(readInTurn);
      }
    }),
    () => undefined,
  );

function readInTurn() {
  lastChange = lastChange.then(readCartAgain);
}

const hasCreatedCart = ({config: {headers}}: AxiosResponse) =>
  !headers.has('X-Cart-Token') && !headers.has('X-Customer-Token');

type Send<Answer> = () => Promise<AxiosResponse<Answer>>;
type CartIn<Answer> = (answer: Answer) => Cart | null | undefined;

/** For lines, packs, services and vouchers. */
const cartInAnswer = (answer: unknown) => (answer as {cart?: Cart | null}).cart;

/** Lines have the same key if they hold the same product of the same seller. */
const sharesLine = (one: Cart | null | undefined, other: Cart | null | undefined) =>
  Object.keys(one?.cart_items ?? {}).some(key => other?.cart_items?.[key]);

/**
 * Brings the store up to date after a late response. Only this response contains the token of a cart that the change has
 * created. If there is another cart by now, the created one can't be used any more, so the change is made again, unless
 * the customer didn't wait and has already done so.
 */
function takeLateAnswer<Answer>(answer: AxiosResponse<Answer>, send: Send<Answer>, cartIn: CartIn<Answer>) {
  if (!hasCreatedCart(answer)) {
    return readInTurn();
  }
  const sendAgainOrKeep = async () => {
    if (!(await hasStoredToken())) {
      return answer;
    }
    if (sharesLine(cartIn(answer.data), shownCart())) {
      throw new CanceledError('The customer has added the same product again');
    }
    return send();
  };
  changeCart(sendAgainOrKeep, cartIn).catch(
    error => isCancel(error) || logFailure('A late change was lost', error),
  );
}

async function carryOut<Answer>(send: Send<Answer>, cartIn: CartIn<Answer>): Promise<Answer> {
  const request = send();
  try {
    const answer = await inTime(request, () => Promise.reject(new LateAnswerError(request)));
    const cart = answer.data ? cartIn(answer.data) : undefined;
    if (cart === undefined || !(await takeOverCart(cart, answer, nextMoment()))) {
      await readCartAgain();
    }
    return answer.data;
  } catch (error) {
    const refusal = isAxiosError<ErrorBody>(error) ? error.response : undefined;
    const hasCart = refusal?.data?.cart && (await takeOverCart(refusal.data.cart, refusal, nextMoment()));
    // After a lost response the change may have succeeded, and a refusal may be due to an outdated cart.
    if (!hasCart) {
      await readCartAgain();
    }
    if (error instanceof LateAnswerError) {
      request.then(answer => takeLateAnswer(answer, send, cartIn), readInTurn);
    }
    throw error;
  }
}

/**
 * Runs a request that changes the cart: lines, packs, services, vouchers, addresses, payment method. All such requests
 * must go through here. They are queued, because each needs the token from the previous response. When the promise
 * settles, the store contains the current cart, also after a failure. While it is unknown whether an order has been
 * placed, the cart can't be changed: the shop might add the change to that order.
 */
export function changeCart<Answer = {cart?: Cart | null}>(
  send: Send<Answer>,
  cartIn: CartIn<Answer> = cartInAnswer,
): Promise<Answer> {
  if (isOrderUnclear()) {
    return Promise.reject(new RefusalError(ORDER_UNCLEAR));
  }
  const isOfProducts = cartIn === cartInAnswer;
  if (isOfProducts) {
    noteProductChange();
  }
  const session = customerSession();
  const change = lastChange.then(async () => {
    if (session !== customerSession()) {
      throw new CanceledError('The session that wanted this change has ended');
    }
    const run = () => carryOut(send, cartIn);
    // The first change creates the guest's cart. Another tab that does so at the same time must get the same one.
    const runInNewCart = () => browserTabs.alone('newCart', run);
    if (!(await hasStoredToken())) {
      return runInNewCart();
    }
    return run().catch(error => {
      const hasExpired = hasStatus(error, NOT_FOUND_STATUS_CODE) && !shownCart();
      return isOfProducts && hasExpired ? withoutCartToken(runInNewCart) : Promise.reject(error);
    });
  });
  lastChange = change.catch(() => undefined);
  return change;
}

/** For addresses and payment methods, whose responses contain the cart in `data`. */
export const cartInData = (answer: {data?: Cart | null}) => answer.data;
