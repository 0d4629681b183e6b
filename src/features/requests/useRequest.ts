import {useQuery} from '@tanstack/react-query';

import {requestCache} from './requestCache';
import {useCustomerKey} from './useCustomerKey';

interface RequestOptions {
  /** Off: nothing is asked for yet. */
  isEnabled?: boolean;
  /** For how long an answer is taken as new, in ms: a screen that opens within it doesn't ask again. */
  freshFor?: number;
}

/**
 * One record that a screen shows: asked for when the screen opens and whenever the key changes. A late answer to an
 * earlier key is dropped. `load` must answer with something other than undefined.
 */
export function useRequest<Answer>(
  key: readonly unknown[],
  load: () => Promise<Answer>,
  {isEnabled = true, freshFor = 0}: RequestOptions = {},
) {
  const customer = useCustomerKey();
  const {data, error, isFetching, isError, refetch} = useQuery(
    {queryKey: [customer, ...key], queryFn: load, enabled: isEnabled, staleTime: freshFor},
    requestCache,
  );
  return {
    data,
    error,
    /** There is nothing to show yet. */
    isLoading: isFetching && data === undefined,
    /** There is nothing to show, and asking has failed. */
    hasFailed: isError && !isFetching && data === undefined,
    /** Asks again; what is shown stays until the answer is there. */
    reload: async () => {
      await refetch();
    },
    isReloading: isFetching && data !== undefined,
  };
}
