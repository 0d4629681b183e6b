import {useEffect, useEffectEvent, useState} from 'react';

import {useOnReturn} from '@/components/Screen/useOnReturn';
import type {SortOrder} from '@/constants/sorting';
import type {FiltersData} from '@/models/filters';
import {type ProductsScreenParams, useAppNavigation} from '@/navigation/routeParams';
import {
  clearProductsListStart,
  getFiltersListStart,
  getProductsListFail,
  getProductsListPaginatedStart,
  getProductsListStart,
  saveSelectedFilters,
} from '@/state/listing/actions';
import {getHasProductsListFailed, getProductListRequestUrl, getProductListSource} from '@/state/selectors';
import {useAppDispatch, useAppStore} from '@/state/storeHooks';
import {createCountsRequestUrl, createListingRequestUrl, filterPathOf, listingOf} from '@/utils/listing';

import {initialChoice, isSameListing, type ListingChoice, nextPageRequest} from './listingRules';
import {useFilterPath} from './useFilterPath';
import {useSelectorWhileFocused} from './useSelectorWhileFocused';

/**
 * Loads the listing of the route's parameters, and again when the shopper filters or sorts it. All listings share one
 * slice of the store, so a screen that gets the focus back may have to load its own again.
 */
export function useProducts(
  params: ProductsScreenParams,
  scrollToTop: (options?: {animated: boolean}) => void,
) {
  const {shouldSkipReload = false} = params;
  const {source, key} = listingOf(params);
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const stored = {
    source: useSelectorWhileFocused(getProductListSource),
    requestUrl: useSelectorWhileFocused(getProductListRequestUrl),
  };
  const hasFailed = useSelectorWhileFocused(getHasProductsListFailed);

  const [previousParams, setPreviousParams] = useState(params);
  /** Undefined until the filters of a link have been read. */
  const [choice, setChoice] = useState(() => initialChoice(params));
  if (previousParams !== params) {
    setPreviousParams(params);
    if (!shouldSkipReload) {
      setChoice(initialChoice(params));
    }
  }

  const own = {source, requestUrl: createListingRequestUrl(key, choice?.filters, choice?.sort)};
  const isReplaced = !isSameListing(stored, own) && !shouldSkipReload;

  const load = (next: ListingChoice) => {
    setChoice(next);
    dispatch(getProductsListStart(createListingRequestUrl(key, next.filters, next.sort), source, 1));
  };
  const change = (next: ListingChoice) => {
    load(next);
    scrollToTop();
  };

  const requestInitial = () => {
    const initial = initialChoice(params);
    dispatch(clearProductsListStart());
    dispatch(saveSelectedFilters([]));
    if (initial) {
      const url = initial.filters ? createListingRequestUrl(key, initial.filters) : key;
      dispatch(getProductsListStart(url, source, 1));
    } else {
      dispatch(getFiltersListStart(key, source));
    }
  };
  const loadData = () => {
    if (!shouldSkipReload) {
      setChoice(initialChoice(params));
      requestInitial();
      scrollToTop({animated: false});
    }
  };

  const loadOnMount = useEffectEvent(() => {
    if (!shouldSkipReload) {
      requestInitial();
    }
  });
  useEffect(() => {
    loadOnMount();
  }, [params]);

  useFilterPath({
    path: filterPathOf(params),
    key,
    isPending: choice === undefined,
    onRead: load,
    onFail: () => dispatch(getProductsListFail()),
  });

  /** Keeps the filters and the order. */
  const loadAgain = () => {
    if (choice) {
      dispatch(clearProductsListStart());
      load(choice);
      scrollToTop({animated: false});
    } else {
      loadData();
    }
  };

  useOnReturn(() => {
    if (!choice || !isSameListing(store.getState().productsList, own)) {
      loadAgain();
    }
  });

  return {
    choice: choice ?? {},
    /** The listing in the store isn't this one, or not yet. */
    isOpening: !hasFailed && (choice === undefined || isReplaced),
    hasFailed,
    loadData,
    loadAgain,
    filterProducts: (filters: FiltersData) => change({...choice, filters}),
    sortProducts: (sort: SortOrder) => change({...choice, sort}),
    handleLoadMore: () => {
      const request = nextPageRequest(store.getState().productsList);
      // A list beneath another screen may report its end too, when it is laid out again.
      if (request && navigation.isFocused()) {
        dispatch(getProductsListPaginatedStart(request.url, source, request.page));
      }
    },
    /** Requests the number of products that each filter option has next to these filters. */
    updateFilters: (filters: FiltersData) => {
      dispatch(getFiltersListStart(createCountsRequestUrl(key, filters), source));
    },
    /** Called by the filter screen, which requests the listing itself, with the filters that it has requested. */
    scrollToTopFlatlist: (isApplied: boolean, filters: FiltersData) => {
      if (isApplied) {
        setChoice(current => ({...current, filters}));
        scrollToTop();
      }
    },
  };
}
