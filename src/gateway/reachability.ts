import {network} from '@/platform/network';

const waiting = new Set<() => void>();

/** Called by the client for every response, whatever its status. */
export function reportAnswer() {
  waiting.forEach(goOn => goOn());
}

/**
 * After a request without a response: resolves when the backend is reachable again, which is known from the response to
 * any other request or the return of the connection, or after `longestWait` (in ms).
 */
export function untilReachable(longestWait?: number): Promise<void> {
  return new Promise(resolve => {
    let wasLost = false;
    const goOn = () => {
      clearTimeout(timer);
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
    const timer = longestWait === undefined ? undefined : setTimeout(goOn, longestWait);
    // Only in Node.js: the timer must not keep a finished test running.
    (timer as {unref?: () => void} | undefined)?.unref?.();
    waiting.add(goOn);
  });
}

const RETRY_DELAY = 3000; // ms
const toAskAgain = new Set<() => unknown>();

/** Repeats a request when the backend is reachable again. Several calls for the same one send it once. */
export async function retryWhenReachable(ask: () => unknown) {
  if (!toAskAgain.has(ask)) {
    toAskAgain.add(ask);
    await untilReachable(RETRY_DELAY);
    toAskAgain.delete(ask);
    ask();
  }
}
