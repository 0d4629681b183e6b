import {useRequest} from '@/features/requests/useRequest';

import {requestCategory} from './categoryRequests';

/** The listing that replaces the category's screen uses the same answer. */
const FRESH_FOR = 10_000; // ms

/** Loads a category with its subcategories, if there is a key. */
export const useCategory = (key: string | undefined) =>
  useRequest(['category', key], () => requestCategory(key ?? ''), {
    isEnabled: Boolean(key),
    isPublic: true,
    freshFor: FRESH_FOR,
  });
