import {useRequest} from '@/features/requests/useRequest';

import {requestCategory} from './categoryRequests';

/** Long enough for the listing that takes the place of the category's page. */
const FRESH_FOR = 10_000; // ms

/** A category with its subcategories; nothing is requested without a key. */
export const useCategory = (key: string | undefined) =>
  useRequest(['category', key], () => requestCategory(key ?? ''), {
    isEnabled: Boolean(key),
    isPublic: true,
    freshFor: FRESH_FOR,
  });
