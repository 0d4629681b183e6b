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

import {useSelectorInFront} from './useSelectorInFront';

const nothing: ProductListItem[] = [];

/** The listing that the store holds, as the screen shows it. */
export function useHeldListing(isOpening: boolean) {
  const heldProducts = useSelectorInFront(getProductsListState);
  const isAnswerPending = useSelectorInFront(getProductsLoading);
  const isAppending = useSelectorInFront(getIsAppendingProducts);

  const isLoading = isAnswerPending || isOpening;
  const hasProducts = heldProducts.length > 0 && !isOpening;
  return {
    meta: useSelectorInFront(getProductsListMetaState),
    breadcrumbs: useSelectorInFront(getProductsListBreadcrumbsState),
    groups: useSelectorInFront(getFiltersLayeredNavigation),
    selectedFilters: useSelectorInFront(getSelectedFilters),
    isLoading,
    hasProducts,
    isFirstPageLoading: isLoading && !hasProducts,
    /** Filtered or sorted anew, the listing gives way to placeholders; a further page leaves it in its place. */
    products: isLoading && !isAppending ? nothing : heldProducts,
  };
}
