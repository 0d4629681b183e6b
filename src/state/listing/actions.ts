import type {LayeredNavigationFilter, LayeredNavigationGroup} from '@/models/catalogue';
import type {ListingSource} from '@/utils/listing';

import * as types from './types';
import type {ListingAnswer} from './types';

/** Requests the first page, which replaces the products. */
export const getProductsListStart = (url: string, source: ListingSource, page: number) => ({
  type: types.GET_PRODUCTS_LIST_START,
  payload: {url, source, page},
});
export const getProductsListSucess = (payload: ListingAnswer) => ({
  type: types.GET_PRODUCTS_LIST_SUCESS,
  payload,
});
export const getProductsListFail = () => ({type: types.GET_PRODUCTS_LIST_FAIL});

/** Requests a further page, which is appended. */
export const getProductsListPaginatedStart = (url: string, source: ListingSource, page: number) => ({
  type: types.GET_PRODUCTS_LIST_PAGINATED_START,
  payload: {url, source, page},
});
export const getProductsListPaginatedSucess = (payload: ListingAnswer) => ({
  type: types.GET_PRODUCTS_LIST_PAGINATED_SUCESS,
  payload,
});
export const getProductsListPaginatedFail = () => ({type: types.GET_PRODUCTS_LIST_PAGINATED_FAIL});

/** Requests only the filter groups of a listing; `skipLoading` hides the spinner. */
export const getFiltersListStart = (url: string, source: ListingSource, skipLoading = false) => ({
  type: types.GET_FILTERS_LIST_START,
  payload: {url, source, skipLoading},
});
export const getFiltersSuccess = (payload: {
  layeredNavigation: LayeredNavigationGroup[];
  requestUrl: string;
}) => ({type: types.GET_FILTERS_LIST_SUCCESS, payload});
export const getFiltersFail = () => ({type: types.GET_FILTERS_LIST_FAIL});
export const saveSelectedFilters = (payload: LayeredNavigationFilter[]) => ({
  type: types.SET_SELECTED_FILTERS,
  payload,
});

export const clearProductsListStart = () => ({type: types.CLEAR_PRODUCTS_LIST_START});
export const clearProductsListStartWithLoading = () => ({type: types.CLEAR_PRODUCTS_LIST_START_WITH_LOADING});
