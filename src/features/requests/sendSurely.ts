import {isAxiosError, isCancel} from 'axios';

import {isUnanswered} from '@/gateway/isUnanswered';
import {untilReachable} from '@/gateway/reachability';
import {LateAnswerError} from '@/state/cart/changeCart';

type Outcome<Answer> =
  | {answer: Answer}
  /** `mayBeDone`: nobody knows whether the backend has made the change. */
  | {error: unknown; mayBeDone: boolean};

interface Lookup<Answer> {
  /** Looks for the change in what the backend holds; null: it isn't there. */
  find: () => Promise<Answer | null>;
  /** Called once, when the backend can't be asked at the moment. */
  onWaiting: () => void;
  /** False ends the waiting. */
  isWanted: () => boolean;
}

/** The backend may still be working on a request whose connection was lost. */
const SECOND_LOOK_DELAY = 2000; // ms
/** The shopper may wait on a screen that sends nothing by which the return of the connection could be noticed. */
const LONGEST_WAIT = 5000; // ms

/** A change of the cart whose answer isn't there in time. It may still succeed. */
const isLate = (error: unknown) => error instanceof LateAnswerError;

/** Only a refusal says that nothing has changed. After a lost answer or a server's own failure something may have. */
const isUnclear = (error: unknown) =>
  isLate(error) || (isAxiosError(error) && !isCancel(error) && (error.response?.status ?? 500) >= 500);

async function lookTwice<Answer>(find: Lookup<Answer>['find']) {
  const found = await find();
  if (found !== null) {
    return found;
  }
  await new Promise(resolve => setTimeout(resolve, SECOND_LOOK_DELAY));
  return find();
}

/** Asks until the backend answers. Null: the change wasn't made. Throws when the backend refuses to tell. */
export async function lookUp<Answer>({find, onWaiting, isWanted}: Lookup<Answer>): Promise<Answer | null> {
  for (let isWaiting = false; ; isWaiting = true) {
    try {
      return await lookTwice(find);
    } catch (failure) {
      if (!isUnclear(failure) || !isWanted()) {
        throw failure;
      }
      if (!isWaiting) {
        onWaiting();
      }
      await untilReachable(find, LONGEST_WAIT);
    }
  }
}

/** Sends a request once. If its answer was lost or is a refusal, the lookup tells whether the backend has made the change. */
export async function sendSurely<Answer, Found>(
  send: () => Promise<Answer>,
  lookup?: Lookup<Found>,
): Promise<Outcome<Answer | Found>> {
  try {
    return {answer: await send()};
  } catch (error) {
    if (!lookup) {
      return {error, mayBeDone: isUnanswered(error) || isLate(error)};
    }
    if (!isUnclear(error)) {
      // Browsers repeat a request whose connection broke. The repetition may be refused because the first has succeeded.
      const first = isCancel(error) ? null : await lookup.find().catch(() => null);
      return first === null ? {error, mayBeDone: false} : {answer: first};
    }
    return lookUp(lookup).then(
      answer => (answer === null ? {error, mayBeDone: isLate(error)} : {answer}),
      () => ({error, mayBeDone: true}),
    );
  }
}
