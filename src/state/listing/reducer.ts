import {BEST_SELLERS} from '@/constants/sorting';

import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import {selectedFiltersOf} from './selectedFilters';
import * as types from './types';
import type {FiltersList, ListingAnswer, ProductsList} from './types';

type ListingAction = ActionOf<typeof actions>;

const noProducts: ProductsList = {
  products: [],
  meta: null,
  breadcrumbs: [],
  isLoading: false,
  isAppending: false,
  hasFailed: false,
  requestUrl: '',
};

const answeredList = (
  {source}: ProductsList,
  products: ProductsList['products'],
  {meta, breadcrumbs, requestUrl}: ListingAnswer,
): ProductsList => ({...noProducts, products, meta: meta ?? null, breadcrumbs, requestUrl, source});

/** An empty page is the last one, even if the response claims more pages. */
function withFurtherPage(state: ProductsList, answer: ListingAnswer): ProductsList {
  const products = [...state.products, ...answer.products];
  if (answer.products.length > 0) {
    return answeredList(state, products, answer);
  }
  const meta = answer.meta ?? state.meta ?? {...BEST_SELLERS, items: products.length, page: 1};
  return answeredList(state, products, {...answer, meta: {...meta, total_pages: meta.page}});
}

export function productsListReducer(state = noProducts, action: ListingAction): ProductsList {
  switch (action.type) {
    case types.GET_PRODUCTS_LIST_START:
      return {
        ...state,
        isLoading: true,
        isAppending: false,
        hasFailed: false,
        requestUrl: action.payload.url,
        source: action.payload.source,
      };
    case types.GET_PRODUCTS_LIST_PAGINATED_START:
      return {...state, isLoading: true, isAppending: true};
    case types.GET_PRODUCTS_LIST_SUCESS:
      return answeredList(state, action.payload.products, action.payload);
    case types.GET_PRODUCTS_LIST_PAGINATED_SUCESS:
      return withFurtherPage(state, action.payload);
    case types.GET_PRODUCTS_LIST_PAGINATED_FAIL:
      return {...state, isLoading: false, isAppending: false};
    case types.GET_PRODUCTS_LIST_FAIL:
      return {...noProducts, hasFailed: true};
    case types.CLEAR_PRODUCTS_LIST_START:
      return noProducts;
    case types.CLEAR_PRODUCTS_LIST_START_WITH_LOADING:
      return {...noProducts, isLoading: true};
    default:
      return state;
  }
}

const noFilters: FiltersList = {layeredNavigation: [], requestUrl: '', selectedFilters: []};

export function filtersListReducer(state = noFilters, action: ListingAction): FiltersList {
  switch (action.type) {
    case types.GET_FILTERS_LIST_START:
      return {...state, isLoading: !action.payload.skipLoading};
    case types.GET_FILTERS_LIST_SUCCESS:
      return {
        ...state,
        layeredNavigation: action.payload.layeredNavigation,
        requestUrl: action.payload.requestUrl,
        isLoading: false,
      };
    case types.GET_PRODUCTS_LIST_SUCESS:
    case types.GET_PRODUCTS_LIST_PAGINATED_SUCESS: {
      const {layeredNavigation, requestUrl} = action.payload;
      return {
        layeredNavigation,
        requestUrl,
        selectedFilters: selectedFiltersOf(layeredNavigation),
        isLoading: false,
      };
    }
    case types.SET_SELECTED_FILTERS:
      return {...state, selectedFilters: action.payload};
    case types.GET_PRODUCTS_LIST_FAIL:
    case types.GET_FILTERS_LIST_FAIL:
      return noFilters;
    default:
      return state;
  }
}
