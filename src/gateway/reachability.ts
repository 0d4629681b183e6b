import {network} from '@/platform/network';

const waiting = new Set<() => void>();

/** Called by the client for every response, whatever its status. */
export function reportAnswer() {
  waiting.forEach(goOn => goOn());
  waiting.clear();
}

const wait = (duration: number) =>
  new Promise<void>(resolve => {
    const timer: unknown = setTimeout(resolve, duration);
    // Only in Node.js: the timer must not keep a finished test running.
    (timer as {unref?: () => void}).unref?.();
  });

/** Calls back when the lost connection returns. Returns what ends the subscription. */
function onReconnect(callback: () => void): () => void {
  let wasLost = false;
  return network.subscribe(({isConnected}) => {
    wasLost ||= isConnected === false;
    if (wasLost && isConnected) {
      callback();
    }
  });
}

const SECOND_PAUSE = 1000; // ms
const LONGEST_PAUSE = 60_000; // ms

/** The last pause before each request that was repeated, in ms, and when it ended. */
const pauses = new Map<unknown, {length: number; endedAt: number}>();

/** None before the first repetition, and twice as long before each further one that follows soon after. */
function nextPause(request: unknown): number {
  pauses.forEach(({endedAt}, earlier) => Date.now() - endedAt >= LONGEST_PAUSE && pauses.delete(earlier));
  const last = pauses.get(request);
  return last ? Math.min(Math.max(last.length * 2, SECOND_PAUSE), LONGEST_PAUSE) : 0;
}

/**
 * After a request without a response: resolves when it is worth repeating, because the backend answers other requests or
 * the connection has returned. A single request may fail all the time, so each repetition waits longer, but never for
 * longer than until the connection returns. `request` is anything that identifies it. `longestWait` (in ms): repeats it
 * then without a sign of life.
 */
export async function untilReachable(request: unknown, longestWait?: number): Promise<void> {
  const pause = nextPause(request);
  const answer = new Promise<void>(resolve => waiting.add(resolve));
  let stopListening = () => {};
  const length = await Promise.race([
    new Promise<number>(resolve => {
      stopListening = onReconnect(() => resolve(0));
    }),
    Promise.all([
      wait(pause),
      longestWait === undefined ? answer : Promise.race([answer, wait(longestWait)]),
    ]).then(() => pause),
  ]);
  stopListening();
  pauses.set(request, {length, endedAt: Date.now()});
}

const RETRY_DELAY = 3000; // ms
const toAskAgain = new Set<() => unknown>();

/** Repeats a request when the backend is reachable again. Several calls for the same one send it once. */
export async function retryWhenReachable(ask: () => unknown) {
  if (!toAskAgain.has(ask)) {
    toAskAgain.add(ask);
    await untilReachable(ask, RETRY_DELAY);
    toAskAgain.delete(ask);
    ask();
  }
}
