import {partialMatchKey} from '@tanstack/react-query';

import {requestCache} from './requestCache';
import type {RequestKey} from './useRequestKey';

/**
 * Requests again what the mounted screens show under these keys, and lets other screens do so when they mount.
 * `['orders']` stands for all keys that begin with it. Resolves with the new answers, or with their failure.
 */
export const refreshAnswers = (keys: readonly RequestKey[]) =>
  requestCache.invalidateQueries({
    predicate: ({queryKey: [, ...key]}) => keys.some(start => partialMatchKey(key, start)),
  });
