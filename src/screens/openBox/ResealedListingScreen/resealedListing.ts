import type {SortOrder} from '@/constants/sorting';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {ResealedCatalogPage} from '@/models/catalogue';
import {getFiltersFromUrlPart, getSortPartFromUrl, removeSortFromUrl} from '@/utils/filters';
import {filterPathOf, getSortOptionsBySource, getSortPath} from '@/utils/listing';

export const WHOLE_CATALOGUE = 'Produse resigilate';

/** The orders that the list can have. */
export const SORTING_OPTIONS = getSortOptionsBySource('category');

const PAGE_SIZE = 100;

/** What a listing of the open-box catalogue is requested with. */
export type ResealedChoice = {
  /** Empty for the whole catalogue. */
  categorySlug: string;
  /** The category's name, once the shopper has chosen one. */
  categoryLabel: string;
  /** Query parameters: "filter=brand:x&min_price=1&max_price=5" */
  filters: string;
  sort?: SortOrder;
};

type OpeningParams = {readonly [name: string]: unknown; categoryKey?: string};

/** The category, filters and order of a link. */
export function openingChoice(params: OpeningParams): ResealedChoice {
  const path = filterPathOf(params);
  const filterPath = removeSortFromUrl(path);
  return {
    categorySlug: params.categoryKey ?? '',
    categoryLabel: '',
    filters: filterPath && getFiltersFromUrlPart(filterPath).slice(1),
    sort: getSortPartFromUrl(path) ?? undefined,
  };
}

export const categoryPath = (categorySlug: string) =>
  `catalog/resealed/category${categorySlug && pathOf`/${categorySlug}`}`;

export const pagePath = ({categorySlug, filters, sort}: ResealedChoice, page: number) => {
  const query = [filters, `size=${PAGE_SIZE}`, `page=${page}`, getSortPath(sort)].filter(Boolean).join('&');
  return `${categoryPath(categorySlug)}?${query}`;
};

export async function loadPage(choice: ResealedChoice, page: number) {
  const {data} = await orvikAxiosInstance.get<ResealedCatalogPage>(pagePath(choice, page));
  return {
    items: data.products,
    isLast: data.meta && data.meta.page >= data.meta.total_pages,
    extra: {meta: data.meta, groups: data.layeredNavigation},
  };
}
