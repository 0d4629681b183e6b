import {partialMatchKey} from '@tanstack/react-query';

import {requestCache} from './requestCache';
import type {RequestKey} from './useRequestKey';

const isUnder =
  (keys: readonly RequestKey[]) =>
  ({queryKey: [, ...key]}: {queryKey: readonly unknown[]}) =>
    keys.some(start => partialMatchKey(key, start));

/**
 * Requests again what the mounted screens show under these keys, and lets other screens do so when they mount.
 * `['orders']` stands for all keys that begin with it. Resolves with the new answers, or with their failure.
 */
export function refreshAnswers(keys: readonly RequestKey[]) {
  const filters = {predicate: isUnder(keys)};
  // Otherwise a first request that is still pending would count as the new one.
  void requestCache.cancelQueries(filters, {silent: true});
  return requestCache.invalidateQueries(filters);
}

/** Changes what the mounted screens show under this key, for a change that the backend has made: its next answer may fail. */
export const changeAnswer = <Answer>(key: RequestKey, change: (answer: Answer) => Answer) =>
  requestCache.setQueriesData<Answer>({predicate: isUnder([key])}, answer => answer && change(answer));
