import {useQuery} from '@tanstack/react-query';

import {dropStalledRequest, requestCache} from './requestCache';
import {type RequestKey, useRequestKey} from './useRequestKey';

interface RequestOptions {
  /** Off: nothing is requested yet. */
  isEnabled?: boolean;
  /** How long a cached answer counts as fresh, in ms: a screen that mounts within it sends no request. */
  freshFor?: number;
  /** The answer is the same for all customers, so signing in or out doesn't request it again. */
  isPublic?: boolean;
}

/**
 * Loads what a screen shows: requested when the screen mounts and whenever the key changes. A late answer for an
 * earlier key is dropped. `load` must resolve to something other than undefined.
 */
export function useRequest<Answer>(
  key: RequestKey,
  load: () => Promise<Answer>,
  {isEnabled = true, freshFor = 0, isPublic = false}: RequestOptions = {},
) {
  const queryKey = useRequestKey(key, isPublic);
  const {data, dataUpdatedAt, error, isFetching, isError, refetch} = useQuery(
    {queryKey, queryFn: load, enabled: isEnabled, staleTime: freshFor},
    requestCache,
  );
  return {
    data,
    /** Timestamp of the last answer. It changes with each one, while `data` stays the same object for an equal one. */
    answeredAt: dataUpdatedAt,
    error,
    /** The first request is pending: there is no data to show yet. */
    isLoading: isFetching && data === undefined,
    /** The request failed and there is no earlier data to show. */
    hasFailed: isError && !isFetching && data === undefined,
    /** Sends the request again; `data` stays until the answer arrives. */
    reload: async () => {
      dropStalledRequest(queryKey);
      await refetch();
    },
    isReloading: isFetching && data !== undefined,
  };
}
