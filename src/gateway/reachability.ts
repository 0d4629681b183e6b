import {network} from '@/platform/network';

const waiting = new Set<() => void>();

/** Called by the client for every response, whatever its status. */
export function reportAnswer() {
  waiting.forEach(goOn => goOn());
}

const wait = (duration: number) =>
  new Promise<void>(resolve => {
    const timer: unknown = setTimeout(resolve, duration);
    // Only in Node.js: the timer must not keep a finished test running.
    (timer as {unref?: () => void}).unref?.();
  });

/** Resolves with the response to any other request or with the return of the connection. */
function untilSignOfLife(): Promise<void> {
  return new Promise(resolve => {
    let wasLost = false;
    const goOn = () => {
      waiting.delete(goOn);
      stopListening();
      resolve();
    };
    const stopListening = network.subscribe(({isConnected}) => {
      wasLost ||= isConnected === false;
      if (wasLost && isConnected) {
        goOn();
      }
    });
    waiting.add(goOn);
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
 * After a request without a response: resolves when it is worth repeating, because the backend answers other requests.
 * A single request may fail all the time, so each repetition waits longer. `request` is anything that identifies it.
 * `longestWait` (in ms): repeats it then without a sign of life.
 */
export async function untilReachable(request: unknown, longestWait?: number): Promise<void> {
  const length = nextPause(request);
  const signOfLife = untilSignOfLife();
  await Promise.all([
    wait(length),
    longestWait === undefined ? signOfLife : Promise.race([signOfLife, wait(longestWait)]),
  ]);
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
