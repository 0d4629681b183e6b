import {requestCache} from './requestCache';
import {publicKey, type RequestKey} from './useRequestKey';

/**
 * The answer that `useRequest` with the same key and `isPublic` shows, for code outside of components: the cached one,
 * or that of the pending request, or else that of a new one.
 */
export const readPublicRequest = <Answer>(key: RequestKey, load: () => Promise<Answer>) =>
  requestCache.fetchQuery({queryKey: publicKey(key), queryFn: load, staleTime: Infinity});
