import {productCardInputs, variationInputs} from '@/features/products/cardParts/productCardInputs';
import {PickupStockEnum} from '@/constants/enums';
import {BEST_SELLERS, type SortingOption, type SortOrder} from '@/constants/sorting';
import type {Breadcrumb, CatalogCategory, ListingMeta, ProductListItem} from '@/models/catalogue';
import type {FiltersData} from '@/models/filters';
import type {ProductsScreenParams} from '@/navigation/routeParams';
import type {ProductsList} from '@/state/listing/types';
import {filterPathOf, LISTING_PAGE_SIZE} from '@/utils/listing';

/** What a listing is loaded with. */
export type ListingChoice = {
  filters?: FiltersData;
  sort?: SortOrder;
  /** The filters that the listing came with. They aren't the shopper's, so going back doesn't undo them. */
  openingFilters?: FiltersData;
};

/** What the listing opens with. None while a link's filters have yet to be read. */
export function openingChoice(params: ProductsScreenParams): ListingChoice | undefined {
  if (params.sellerId !== undefined) {
    const filters = {data: `filter=seller_ids:${params.sellerId}`, priceFilterLength: 0};
    return {filters, openingFilters: filters};
  }
  return filterPathOf(params) ? undefined : {};
}

/** Without a count of pages there may always be one more. */
export const hasFurtherPage = (meta: ListingMeta | null) => !meta || meta.page < meta.total_pages;

/** What to ask for when the end of the list comes near; nothing while there is nothing to add. */
export function nextPageRequest({products, meta, isLoading, requestUrl}: ProductsList) {
  if (isLoading || products.length === 0 || !hasFurtherPage(meta)) {
    return undefined;
  }
  return {
    // The first page of a plain listing was asked for by its key alone.
    url: requestUrl.includes('?') ? requestUrl : `${requestUrl}/?`,
    page: (meta?.page ?? Math.ceil(products.length / LISTING_PAGE_SIZE)) + 1,
  };
}

/** A plain listing is asked for by its key alone at first, and for further pages with an empty query. */
export const isSameListing = (url: string, other: string) =>
  url.replace(/\/\?$/, '') === other.replace(/\/\?$/, '');

/** The record of a category counts once the listing says that it lies within that category. */
export function listedCategory(
  categoryKey: string | undefined,
  breadcrumbs: readonly Breadcrumb[],
  {record, isLoading}: {record?: CatalogCategory; isLoading: boolean},
) {
  const isListed = breadcrumbs.some(({url_key}) => url_key === categoryKey);
  return {category: isListed ? record : undefined, isCategoryPending: isListed && !record && isLoading};
}

export const listingTitle = (
  {catalogName, q}: Pick<ProductsScreenParams, 'catalogName' | 'q'>,
  breadcrumbs: readonly Breadcrumb[],
) => breadcrumbs.at(-1)?.name ?? catalogName ?? q ?? '';

/** What a card shows of a listed product. */
export function listingCardInputs(item: ProductListItem, isResealedFilterApplied: boolean) {
  const isOutOfStock = item.stock_status === 0 && item.pickup_is_in_stock !== PickupStockEnum.pickupAvailable;
  const hasResealedUnits = item.resealed_count !== 0;
  const resealed = isResealedFilterApplied || (isOutOfStock && hasResealedUnits);
  return {
    ...productCardInputs(item),
    ...variationInputs(item),
    resealed,
    disabled: !hasResealedUnits && (isResealedFilterApplied || isOutOfStock),
    sellingPrice: (resealed && item.lowest_price) || item.price,
  };
}

const NO_FILTERS: FiltersData = {data: '', priceFilterLength: 0};

/** "filter=brand:11_12" as "filter=brand:11" and "filter=brand:12". */
const chosenValues = ({data}: FiltersData) =>
  data.split('&').flatMap(part => {
    const [attribute, values = ''] = part.split(':');
    return values.split('_').map(value => `${attribute}:${value}`);
  });

function addsTo(openingFilters: FiltersData | undefined, filters = NO_FILTERS) {
  const opening = openingFilters && chosenValues(openingFilters);
  return !opening || chosenValues(filters).some(value => !opening.includes(value));
}

/** What going back takes back before it leaves the listing: the shopper's filters, then the order. */
export function choiceToUndo(
  {filters, openingFilters, sort}: ListingChoice,
  activeFilters: number,
): {filters: FiltersData} | {sort: SortingOption} | undefined {
  if (activeFilters > 0 && addsTo(openingFilters, filters)) {
    return {filters: openingFilters ?? NO_FILTERS};
  }
  return sort && sort.sort_attribute !== BEST_SELLERS.sort_attribute ? {sort: BEST_SELLERS} : undefined;
}
