import type {ProductListItem} from '@/models/catalogue';
import {
  getFiltersLayeredNavigation,
  getIsAppendingProducts,
  getProductsListBreadcrumbsState,
  getProductsListMetaState,
  getProductsListState,
  getProductsLoading,
  getSelectedFilters,
} from '@/state/selectors';

import {useSelectorWhileFocused} from './useSelectorWhileFocused';

const NO_PRODUCTS: ProductListItem[] = [];

/** The listing in the store, as the screen shows it. `isOpening`: the store still holds another one. */
export function useStoredListing(isOpening: boolean) {
  const storedProducts = useSelectorWhileFocused(getProductsListState);
  const isPending = useSelectorWhileFocused(getProductsLoading);
  const isAppending = useSelectorWhileFocused(getIsAppendingProducts);

  const isLoading = isPending || isOpening;
  const hasProducts = storedProducts.length > 0 && !isOpening;
  /** A first page is pending, which will replace the products; a further page is added to them. */
  const isReloading = isLoading && !isAppending;
  return {
    meta: useSelectorWhileFocused(getProductsListMetaState),
    breadcrumbs: useSelectorWhileFocused(getProductsListBreadcrumbsState),
    groups: useSelectorWhileFocused(getFiltersLayeredNavigation),
    selectedFilters: useSelectorWhileFocused(getSelectedFilters),
    isLoading,
    isReloading,
    hasProducts,
    isFirstPageLoading: isLoading && !hasProducts,
    products: isReloading ? NO_PRODUCTS : storedProducts,
  };
}
