import {onlineManager, type Query, QueryClient, type QueryKey} from '@tanstack/react-query';

import {network} from '@/platform/network';

/**
 * The answers that `useRequest` and `usePagedRequest` show. They are cached for five minutes after the last screen that
 * shows them has unmounted. A failed request keeps the earlier answer and is sent again only when the connection
 * is back or a screen that needs it mounts.
 */
export const requestCache = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: query => (query.state.status === 'error' ? 'always' : false),
      retry: false,
      retryOnMount: true,
    },
    // A change that waits for the connection could be sent when nobody expects it any more.
    mutations: {networkMode: 'always', gcTime: 0},
  },
});

onlineManager.setEventListener(setOnline =>
  network.subscribe(({isConnected}) => setOnline(isConnected !== false)),
);
// Without a QueryClientProvider nobody else subscribes the client to the connection.
requestCache.mount();

/**
 * A request that has been pending for longer may never be answered. A slow backend needs several seconds, and a second
 * request would begin anew.
 */
const LONGEST_SHARED_WAIT = 6000; // ms
const startTimes = new WeakMap<Query, number>();

/**
 * Whoever needs an answer waits for a request that is already pending. Call this before, so that a stalled one is
 * dropped and a new one is sent. It also answers those who have been waiting.
 */
export function dropStalledRequest(queryKey: QueryKey) {
  const query = requestCache.getQueryCache().find({queryKey});
  if (query?.state.fetchStatus === 'fetching' && Date.now() - startTimes.get(query)! > LONGEST_SHARED_WAIT) {
    void query.cancel({silent: true, revert: true});
  }
}

requestCache.getQueryCache().subscribe(event => {
  if (event.type === 'updated' && event.action.type === 'fetch') {
    startTimes.set(event.query, Date.now());
  } else if (event.type === 'observerAdded' && event.observer.options.enabled !== false) {
    // A component has mounted, and is about to request what it shows.
    dropStalledRequest(event.query.queryKey);
  }
});
