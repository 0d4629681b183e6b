import {onlineManager, QueryClient} from '@tanstack/react-query';

import {isReplacedRequest} from '@/gateway/pendingRequests';
import {network} from '@/platform/network';

/** The gateway client cancels a request when an identical one is sent. By then that one has usually been answered. */
const RETRY_DELAY = 500; // ms
const MAX_RETRIES = 5;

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
      retry: (failures, error) => isReplacedRequest(error) && failures < MAX_RETRIES,
      retryDelay: RETRY_DELAY,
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
