import {prefetchPublicRequest} from '@/features/requests/prefetchPublicRequest';
import {useRequest} from '@/features/requests/useRequest';

import {requestCategoryTree} from './categoryRequests';

const KEY = ['category tree'];
const FRESH_FOR = 60_000; // ms

/** The first level of the catalogue, which home and the products tab show. */
export const useCategoryTree = () =>
  useRequest(KEY, requestCategoryTree, {isPublic: true, freshFor: FRESH_FOR});

export const prefetchCategoryTree = () => prefetchPublicRequest(KEY, requestCategoryTree);
