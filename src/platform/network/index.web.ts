/*
 * Derives the network's state from the browser's online flag, which tells nothing about the kind
 * of connection.
 */
import type {NetworkFacility, NetworkState} from './types';

function currentState(): NetworkState {
  return navigator.onLine ? {isConnected: true, type: 'other'} : {isConnected: false, type: 'none'};
}

export const network: NetworkFacility = {
  getState: async () => currentState(),
  subscribe: listener => {
    const report = () => listener(currentState());
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    // Delivers the present state just after `subscribe` has returned, so the caller already holds
    // the function that ends the subscription.
    queueMicrotask(report);
    return () => {
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
