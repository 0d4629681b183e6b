import {network} from '@/platform/network';

const waiting = new Set<() => void>();

/** The client reports every answer, whatever its status. */
export function reportAnswer() {
  waiting.forEach(goOn => goOn());
}

/**
 * For whoever got no answer: waits until the backend can be reached again. The answer to any other request shows it, and
 * so does a lost connection that has come back. In an idle app nothing may: after `longestWait`, in ms, it is worth a try.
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
    // Only Node.js has it, where a finished test would wait for the timer.
    (timer as {unref?: () => void} | undefined)?.unref?.();
    waiting.add(goOn);
  });
}

const RETRY_DELAY = 3000; // ms
const toAskAgain = new Set<() => unknown>();

/** Repeats a request that got no answer once there can be one. However often it was wished for, it is sent once. */
export async function askAgainOnceReachable(ask: () => unknown) {
  if (!toAskAgain.has(ask)) {
    toAskAgain.add(ask);
    await untilReachable(RETRY_DELAY);
    toAskAgain.delete(ask);
    ask();
  }
}
