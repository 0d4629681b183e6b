import {CatalogCategorySource, CatalogSearchSource} from '@/constants/constants';
import {defaultSortingOptions, type SortingOption, type SortOrder} from '@/constants/sorting';
import type {FiltersData} from '@/models/filters';

export type ListingSource = typeof CatalogCategorySource | typeof CatalogSearchSource;

type Filters = Pick<FiltersData, 'data'> | null | undefined;

/** What a screen lists: the results of a search term, else a category. */
export const listingOf = ({q, categoryKey}: {q?: string; categoryKey?: string}) => ({
  source: (q === undefined ? CatalogCategorySource : CatalogSearchSource) as ListingSource,
  /** As requests take it: a search term may hold "/", "?" or "&", and is encoded here. */
  key: q ? encodeURIComponent(q) : (categoryKey ?? ''),
});

/** The filters with the "&" that parts them from what follows. */
export const getFiltersPath = (filters: Filters): string => (filters?.data ? `${filters.data}&` : '');

export const getSortPath = (sort: SortOrder | null | undefined): string =>
  sort ? `sort=${sort.sort_attribute}&dir=${sort.sort_direction}` : '';

/** Address of a listing; the request adds the page to it. */
export const createListingRequestUrl = (key: string, filters?: Filters, sort?: SortOrder | null): string =>
  `${key}/?${getFiltersPath(filters)}${getSortPath(sort)}`;

/** Address that only asks how many products each filter option has next to the chosen ones. */
export const createCountsRequestUrl = (key: string, filters: Filters): string =>
  `${key}/?${filters?.data ?? ''}`;

/** Products of one page. */
export const LISTING_PAGE_SIZE = 12;

/** Only search results can be ordered by relevance. */
export const getSortOptionsBySource = (source?: ListingSource): readonly SortingOption[] =>
  source === CatalogSearchSource
    ? defaultSortingOptions
    : defaultSortingOptions.filter(({sort_attribute}) => sort_attribute !== 'relevance');

/** The filter part of a shop link, from its segments: "brand-3334/apple". */
export const getProductFilters = (segments: readonly (string | undefined)[]): string =>
  segments.filter(segment => segment !== undefined).join('/');

/** Parameters that carry the segments of a link's filter part, in the link's order. */
const FILTER_PATH_PARAMS = [
  'categoryFilter',
  'categoryType',
  ...[1, 2, 3, 4, 5].flatMap(level => [`subCategoryFilter${level}`, `subCategoryType${level}`]),
];

export const filterPathOf = (params: {readonly [name: string]: unknown} = {}): string =>
  getProductFilters(FILTER_PATH_PARAMS.map(name => params[name] as string | undefined));
