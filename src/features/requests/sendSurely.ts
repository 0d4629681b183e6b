import {isAxiosError, isCancel} from 'axios';

import {untilReachable} from '@/gateway/reachability';
import {LateAnswerError} from '@/state/cart/changeCart';

type Outcome<Answer> =
  | {answer: Answer}
  /** `mayBeDone`: it is unknown whether the backend has made the change. */
  | {error: unknown; mayBeDone: boolean};

interface Lookup<Answer> {
  /** Requests whether the backend has made the change. Resolves with null if it hasn't. */
  find: (isRefused?: boolean) => Promise<Answer | null>;
  /** Called once if the backend can't be reached for now. */
  onWaiting: () => void;
  /** Return false to stop waiting for the backend. */
  isWanted: () => boolean;
}

/** The backend may still be working on a request whose connection was lost. */
const SECOND_LOOK_DELAY = 2000; // ms
/**
 * Without other requests, nothing would report that the backend can be reached again, so the lookup is
 * repeated after this time.
 */
const LONGEST_WAIT = 5000; // ms

/** `changeCart` gives up waiting after a while. The change may still succeed. */
const isLate = (error: unknown) => error instanceof LateAnswerError;

/** The status of a failed request's response, 0 without one. Undefined for other errors and cancelled requests. */
const failedStatus = (error: unknown) =>
  isAxiosError(error) && !isCancel(error) ? (error.response?.status ?? 0) : undefined;

/** Whether the backend can't respond for now. */
function isUnavailable(error: unknown): boolean {
  const status = failedStatus(error);
  return status === 0 || (status !== undefined && status >= 500);
}

/**
 * Whether the backend may have made the change: always, except after a refusal. An HTML page in place of JSON, such as
 * from a proxy, may have the status of a success.
 */
export function isUnclear(error: unknown): boolean {
  const status = failedStatus(error);
  return isLate(error) || (status !== undefined && !(status >= 400 && status < 500));
}

async function lookTwice<Answer>(find: Lookup<Answer>['find']) {
  const found = await find();
  if (found !== null) {
    return found;
  }
  await new Promise(resolve => setTimeout(resolve, SECOND_LOOK_DELAY));
  return find();
}

/**
 * Repeats the lookup until the backend responds. Resolves with null if the change wasn't made. Throws if
 * the lookup is refused.
 */
export async function lookUp<Answer>({find, onWaiting, isWanted}: Lookup<Answer>): Promise<Answer | null> {
  for (let isWaiting = false; ; isWaiting = true) {
    try {
      return await lookTwice(find);
    } catch (failure) {
      if (!isUnavailable(failure) || !isWanted()) {
        throw failure;
      }
      if (!isWaiting) {
        onWaiting();
      }
      await untilReachable(find, LONGEST_WAIT);
    }
  }
}

/**
 * Sends a request once. If its response was lost, or if it was refused, the lookup tells whether the
 * backend has made the change.
 */
export async function sendSurely<Answer, Found>(
  send: () => Promise<Answer>,
  lookup?: Lookup<Found>,
): Promise<Outcome<Answer | Found>> {
  try {
    return {answer: await send()};
  } catch (error) {
    if (!lookup) {
      return {error, mayBeDone: isUnclear(error)};
    }
    if (!isUnclear(error)) {
      // Browsers repeat a request whose connection broke. The repetition may be refused because the first has succeeded.
      const first = isCancel(error) ? null : await lookup.find(true).catch(() => null);
      return first === null ? {error, mayBeDone: false} : {answer: first};
    }
    return lookUp(lookup).then(
      answer => (answer === null ? {error, mayBeDone: isLate(error)} : {answer}),
      () => ({error, mayBeDone: true}),
    );
  }
}
