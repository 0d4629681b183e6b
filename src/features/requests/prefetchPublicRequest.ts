import {requestCache} from './requestCache';
import {publicKey, type RequestKey} from './useRequestKey';

/**
 * Sends the request of a screen that isn't mounted yet. Its `useRequest`, with the same key and `isPublic`, takes the
 * answer when it is still fresh. A failure is ignored here: the screen sends the request again.
 */
export const prefetchPublicRequest = <Answer>(key: RequestKey, load: () => Promise<Answer>) =>
  requestCache.prefetchQuery({queryKey: publicKey(key), queryFn: load});
