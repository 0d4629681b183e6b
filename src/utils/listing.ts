import {CatalogCategorySource, CatalogSearchSource} from '@/constants/constants';
import {defaultSortingOptions, type SortingOption, type SortOrder} from '@/constants/sorting';
import type {FiltersData} from '@/models/filters';

export type ListingSource = typeof CatalogCategorySource | typeof CatalogSearchSource;

type Filters = Pick<FiltersData, 'data'> | null | undefined;

/** Whether a screen lists search results or a category. */
export const listingOf = ({q, categoryKey}: {q?: string; categoryKey?: string}) => ({
  source: (q === undefined ? CatalogCategorySource : CatalogSearchSource) as ListingSource,
  /** For the request's path. Search terms are encoded. */
  key: q ? encodeURIComponent(q) : (categoryKey ?? ''),
});

/** The filters, followed by "&". */
export const getFiltersPath = (filters: Filters): string => (filters?.data ? `${filters.data}&` : '');

export const getSortPath = (sort: SortOrder | null | undefined): string =>
  sort ? `sort=${sort.sort_attribute}&dir=${sort.sort_direction}` : '';

/** Address of a listing, without the page parameters. */
export const createListingRequestUrl = (key: string, filters?: Filters, sort?: SortOrder | null): string =>
  `${key}/?${getFiltersPath(filters)}${getSortPath(sort)}`;

/** Address of the request for the number of products per filter option. */
export const createCountsRequestUrl = (key: string, filters: Filters): string =>
  `${key}/?${filters?.data ?? ''}`;

/** Products per page. */
export const LISTING_PAGE_SIZE = 12;

/** Only search results can be sorted by relevance. */
export const getSortOptionsBySource = (source?: ListingSource): readonly SortingOption[] =>
  source === CatalogSearchSource
    ? defaultSortingOptions
    : defaultSortingOptions.filter(({sort_attribute}) => sort_attribute !== 'relevance');

/** Joins the filter segments of a shop link: "brand-3334/apple". */
export const getProductFilters = (segments: readonly (string | undefined)[]): string =>
  segments.filter(segment => segment !== undefined).join('/');

/** Route parameters that contain the filter segments of a link. */
const FILTER_PATH_PARAMS = [
  'categoryFilter',
  'categoryType',
  ...[1, 2, 3, 4, 5].flatMap(level => [`subCategoryFilter${level}`, `subCategoryType${level}`]),
];

export const filterPathOf = (params: {readonly [name: string]: unknown} = {}): string =>
  getProductFilters(FILTER_PATH_PARAMS.map(name => params[name] as string | undefined));
