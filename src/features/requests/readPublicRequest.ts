import {dropStalledRequest, requestCache} from './requestCache';
import {publicKey, type RequestKey} from './useRequestKey';

/**
 * The answer that `useRequest` with the same key and `isPublic` shows, for code outside of components: the cached one,
 * or that of the pending request, or else that of a new one.
 */
export function readPublicRequest<Answer>(key: RequestKey, load: () => Promise<Answer>): Promise<Answer> {
  const queryKey = publicKey(key);
  dropStalledRequest(queryKey);
  return requestCache.fetchQuery({queryKey, queryFn: load, staleTime: Infinity});
}
