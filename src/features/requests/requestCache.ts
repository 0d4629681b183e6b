import {onlineManager, QueryClient} from '@tanstack/react-query';

import {isReplacedRequest} from '@/gateway/pendingRequests';
import {network} from '@/platform/network';

/** Time for the identical request that has replaced one to get its answer. */
const REPLACED_RETRY_DELAY = 500; // ms
const REPLACED_RETRIES = 5;

/**
 * Answers that screens have asked for. The rules for all of them: a screen asks when it opens, and shows meanwhile
 * what it showed last time; a failure leaves that standing and is never repeated by itself, except once the
 * connection is back.
 */
export const requestCache = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: query => (query.state.status === 'error' ? 'always' : false),
      retry: (failures, error) => isReplacedRequest(error) && failures < REPLACED_RETRIES,
      retryDelay: REPLACED_RETRY_DELAY,
      retryOnMount: true,
    },
  },
});

onlineManager.setEventListener(setOnline =>
  network.subscribe(({isConnected}) => setOnline(isConnected !== false)),
);
