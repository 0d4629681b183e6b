import {CanceledError, isAxiosError, type AxiosResponse} from 'axios';

import {isUnanswered} from '@/gateway/isUnanswered';
import {askAgainOnceReachable} from '@/gateway/reachability';
import type {Cart} from '@/models/cart';
import type {ErrorBody} from '@/models/common';

import {logFailure} from '../logFailure';
import {customerSession} from '../session/customerRequests';
import type {AppStore} from '../store';
import {connectCart, nextMoment, takeOverCart} from './cartCopy';
import {readCart} from './readCart';

/** For so long, in ms, a change without an answer holds up those behind it. */
export const LONGEST_WAIT = 15_000;

/** The shop hasn't answered in time. It may still do so. */
export class LateAnswerError<Answer = unknown> extends Error {
  constructor(readonly answer: Promise<AxiosResponse<Answer>>) {
    super('The shop has not answered in time');
    this.name = 'LateAnswerError';
  }
}

let lastChange: Promise<unknown> = Promise.resolve();

/** Each new store gets the carts from then on; changes that were meant for an earlier one hold up nothing in it. */
export function openCartRoad(dispatch: AppStore['dispatch']) {
  lastChange = Promise.resolve();
  connectCart(dispatch);
}

/** Signing in brings the guest's cart along: what is still on its way there has to arrive before. */
export const whenCartIsSettled = () => lastChange;

function inTime<Answer>(request: Promise<Answer>, late: () => Error): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(late()), LONGEST_WAIT);
  });
  return Promise.race([request, limit]).finally(() => clearTimeout(timer));
}

/** Never fails: without a connection the copy stays as it is until the shop can be reached again. */
const readCartAgain = () =>
  inTime(readCart(), () => new Error('The cart was not read in time')).catch(error => {
    logFailure('The cart could not be read after a change', error);
    if (isUnanswered(error)) {
      void askAgainOnceReachable(readInTurn);
    }
  });

function readInTurn() {
  lastChange = lastChange.then(readCartAgain);
}

async function carryOut<Answer>(
  send: () => Promise<AxiosResponse<Answer>>,
  cartIn: (answer: Answer) => Cart | null | undefined,
): Promise<Answer> {
  const request = send();
  try {
    const answer = await inTime(request, () => new LateAnswerError(request));
    const cart = answer.data ? cartIn(answer.data) : undefined;
    if (cart === undefined || !(await takeOverCart(cart, answer, nextMoment()))) {
      await readCartAgain();
    }
    return answer.data;
  } catch (error) {
    const refusal = isAxiosError<ErrorBody>(error) ? error.response : undefined;
    const hasCart = refusal?.data?.cart && (await takeOverCart(refusal.data.cart, refusal, nextMoment()));
    // A lost answer says nothing about what was done, and a refusal may come from a copy that is out of date.
    if (!hasCart) {
      await readCartAgain();
    }
    if (error instanceof LateAnswerError) {
      request.then(readInTurn, readInTurn);
    }
    throw error;
  }
}

/**
 * The one road for whatever changes the cart: lines, packs, services, vouchers, addresses, payment method. Changes go
 * one after the other, so that each leaves with the token that the one before it has brought. Before the caller gets
 * the answer, or the failure, the store holds the cart as the shop has it now.
 */
export function changeCart<Answer = {cart?: Cart | null}>(
  send: () => Promise<AxiosResponse<Answer>>,
  cartIn: (answer: Answer) => Cart | null | undefined = answer => (answer as {cart?: Cart | null}).cart,
): Promise<Answer> {
  const session = customerSession();
  const change = lastChange.then(() => {
    if (session !== customerSession()) {
      throw new CanceledError('The session that wanted this change has ended');
    }
    return carryOut(send, cartIn);
  });
  lastChange = change.catch(() => undefined);
  return change;
}

/** Addresses and payment methods answer with the cart in `data`. */
export const cartInData = (answer: {data?: Cart | null}) => answer.data;
