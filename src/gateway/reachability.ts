import {network} from '@/platform/network';

const waiting = new Set<() => void>();

/** The client reports every answer, whatever its status. */
export function reportAnswer() {
  waiting.forEach(goOn => goOn());
}

/**
 * For whoever got no answer: waits until the backend can be reached again. The answer to any other request shows it, and
 * so does a lost connection that has come back.
 */
export function untilReachable(): Promise<void> {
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
