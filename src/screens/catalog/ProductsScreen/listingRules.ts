import {BEST_SELLERS, type SortingOption, type SortOrder} from '@/constants/sorting';
import type {Breadcrumb, CatalogCategory, ListingMeta} from '@/models/catalogue';
import type {FiltersData} from '@/models/filters';
import type {ProductsScreenParams} from '@/navigation/routeParams';
import type {ProductsList} from '@/state/listing/types';
import {filterPathOf, LISTING_PAGE_SIZE} from '@/utils/listing';

/** The filters and the order that a listing is requested with. */
export type ListingChoice = {
  filters?: FiltersData;
  sort?: SortOrder;
  /** Set in a seller's listing. The shopper didn't choose it, so Back doesn't undo it. */
  sellerFilter?: FiltersData;
};

/** Undefined for a link with filters: their values are known only when the filter groups have been loaded. */
export function initialChoice(params: ProductsScreenParams): ListingChoice | undefined {
  if (params.sellerId !== undefined) {
    const sellerFilter = {data: `filter=seller_ids:${params.sellerId}`, priceFilterLength: 0};
    return {filters: sellerFilter, sellerFilter};
  }
  return filterPathOf(params) ? undefined : {};
}

/** After a reload in the browser the address tells the search term, but not that the search screen opened it. */
export const isSearchListing = ({fromSearch, q}: Pick<ProductsScreenParams, 'fromSearch' | 'q'>) =>
  Boolean(fromSearch) || q !== undefined;

/** Without a number of pages there may always be another one. */
export const hasFurtherPage = (meta: ListingMeta | null) => !meta || meta.page < meta.total_pages;

/** The request for the next page; undefined while one is pending and after the last one. */
export function nextPageRequest({products, meta, isLoading, requestUrl}: ProductsList) {
  if (isLoading || products.length === 0 || !hasFurtherPage(meta)) {
    return undefined;
  }
  return {
    // The first page of an unfiltered listing was requested without a query.
    url: requestUrl.includes('?') ? requestUrl : `${requestUrl}/?`,
    page: (meta?.page ?? Math.ceil(products.length / LISTING_PAGE_SIZE)) + 1,
  };
}

type Listing = Pick<ProductsList, 'source' | 'requestUrl'>;

/** An unfiltered listing is requested without a query first, and with an empty one for further pages. */
const withoutEmptyQuery = (url: string) => url.replace(/\/\?$/, '');

export const isSameListing = (listing: Listing, other: Listing) =>
  listing.source === other.source &&
  withoutEmptyQuery(listing.requestUrl) === withoutEmptyQuery(other.requestUrl);

/** The category is shown only when the listing's breadcrumbs contain it. */
export function listedCategory(
  categoryKey: string | undefined,
  breadcrumbs: readonly Breadcrumb[] = [],
  {data, isLoading}: {data?: CatalogCategory; isLoading: boolean},
) {
  const isListed = breadcrumbs.some(({url_key}) => url_key === categoryKey);
  return {category: isListed ? data : undefined, isCategoryPending: isListed && isLoading};
}

export const listingTitle = (
  {catalogName, q}: Pick<ProductsScreenParams, 'catalogName' | 'q'>,
  breadcrumbs: readonly Breadcrumb[] = [],
) => breadcrumbs.at(-1)?.name ?? catalogName ?? q ?? '';

const NO_FILTERS: FiltersData = {data: '', priceFilterLength: 0};

/** What Back undoes before it leaves the listing: first all filters, then the order. */
export function choiceToUndo(
  {filters, sellerFilter, sort}: ListingChoice,
  activeFilters: number,
): {filters: FiltersData} | {sort: SortingOption} | undefined {
  // The choice counts: on a slow connection the last answer, which `activeFilters` counts, is an earlier one's.
  const isFiltered = filters ? filters.data !== '' && filters.data !== sellerFilter?.data : activeFilters > 0;
  if (isFiltered) {
    return {filters: sellerFilter ?? NO_FILTERS};
  }
  return sort && sort.sort_attribute !== BEST_SELLERS.sort_attribute ? {sort: BEST_SELLERS} : undefined;
}
