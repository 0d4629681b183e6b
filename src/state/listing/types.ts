import type {
  LayeredNavigationFilter,
  LayeredNavigationGroup,
  ListingResponse,
  ProductListItem,
} from '@/models/catalogue';
import type {ListingSource} from '@/utils/listing';

export const GET_PRODUCTS_LIST_START = 'GET_PRODUCTS_LIST_START' as const;
export const GET_PRODUCTS_LIST_SUCESS = 'GET_PRODUCTS_LIST_SUCESS' as const;
export const GET_PRODUCTS_LIST_FAIL = 'GET_PRODUCTS_LIST_FAIL' as const;
export const GET_PRODUCTS_LIST_PAGINATED_START = 'GET_PRODUCTS_LIST_PAGINATED_START' as const;
export const GET_PRODUCTS_LIST_PAGINATED_SUCESS = 'GET_PRODUCTS_LIST_PAGINATED_SUCESS' as const;
export const GET_PRODUCTS_LIST_PAGINATED_FAIL = 'GET_PRODUCTS_LIST_PAGINATED_FAIL' as const;
export const GET_FILTERS_LIST_START = 'GET_FILTERS_LIST_START' as const;
export const GET_FILTERS_LIST_SUCCESS = 'GET_FILTERS_LIST_SUCCESS' as const;
export const GET_FILTERS_LIST_FAIL = 'GET_FILTERS_LIST_FAIL' as const;
export const SET_SELECTED_FILTERS = 'SET_SELECTED_FILTERS' as const;
export const CLEAR_PRODUCTS_LIST_START = 'CLEAR_PRODUCTS_LIST_START' as const;
export const CLEAR_PRODUCTS_LIST_START_WITH_LOADING = 'CLEAR_PRODUCTS_LIST_START_WITH_LOADING' as const;

/** `url` is the category key or the encoded search term, with the filters and the sort order behind it. */
export type ListingRequest = {url: string; source: ListingSource; page: number};

/** An answer together with the `url` that was asked for. Without a count of pages there may always be one more. */
export type ListingAnswer = Omit<ListingResponse, 'meta'> & {
  meta?: ListingResponse['meta'] | null;
  requestUrl: string;
};

export type ProductsList = {
  products: ProductListItem[];
  meta: ListingResponse['meta'] | null;
  breadcrumbs: ListingResponse['breadcrumbs'];
  isLoading: boolean;
  /** A further page is loading, so the products stay in place. */
  isAppending: boolean;
  /** The first page could not be read, so there is nothing to show. */
  hasFailed: boolean;
  /** The listing held, or the one that is to replace it. */
  requestUrl: string;
  /** Tells a category from a search for its key. */
  source?: ListingSource;
};

export type FiltersList = {
  layeredNavigation: LayeredNavigationGroup[];
  isLoading?: boolean;
  requestUrl: string;
  selectedFilters: LayeredNavigationFilter[];
};
