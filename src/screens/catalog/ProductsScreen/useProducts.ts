import {useEffect, useEffectEvent, useState} from 'react';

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
import {getHasProductsListFailed, getProductListRequestUrl} from '@/state/selectors';
import {useAppDispatch, useAppStore} from '@/state/storeHooks';
import {createCountsRequestUrl, createListingRequestUrl, filterPathOf, listingOf} from '@/utils/listing';

import {isSameListing, type ListingChoice, nextPageRequest, openingChoice} from './listingRules';
import {useFilterPath} from './useFilterPath';
import {useOnReturn} from '@/components/Screen/useOnReturn';
import {useSelectorInFront} from './useSelectorInFront';

/** Loads the listing that the screen's parameters name, and loads it anew as the shopper filters and sorts it. */
export function useProducts(params: ProductsScreenParams, scrollToTop: () => void) {
  const {shouldSkipReload = false} = params;
  const {source, key} = listingOf(params);
  const filterPath = filterPathOf(params);
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const heldUrl = useSelectorInFront(getProductListRequestUrl);
  const hasFailed = useSelectorInFront(getHasProductsListFailed);

  const [openedParams, setOpenedParams] = useState(params);
  /** None until the filters that a link names are known. */
  const [choice, setChoice] = useState(() => openingChoice(params));
  if (openedParams !== params) {
    setOpenedParams(params);
    if (!shouldSkipReload) {
      setChoice(openingChoice(params));
    }
  }

  const ownUrl = createListingRequestUrl(key, choice?.filters, choice?.sort);
  const isToBeLoaded = !isSameListing(heldUrl, ownUrl) && !hasFailed && !shouldSkipReload;

  const load = (next: ListingChoice) => {
    setChoice(next);
    dispatch(getProductsListStart(createListingRequestUrl(key, next.filters, next.sort), source, 1));
  };
  const loadFromTop = (next: ListingChoice) => {
    load(next);
    scrollToTop();
  };

  const requestOpened = () => {
    const opening = openingChoice(params);
    dispatch(clearProductsListStart());
    dispatch(saveSelectedFilters([]));
    if (opening) {
      const url = opening.filters ? createListingRequestUrl(key, opening.filters) : key;
      dispatch(getProductsListStart(url, source, 1));
    } else {
      dispatch(getFiltersListStart(key, source));
    }
  };
  const loadData = () => {
    if (!shouldSkipReload) {
      setChoice(openingChoice(params));
      requestOpened();
    }
  };

  const handleOpening = useEffectEvent(() => {
    if (!shouldSkipReload) {
      requestOpened();
    }
  });
  useEffect(() => {
    handleOpening();
  }, [params]);

  useFilterPath({
    path: filterPath,
    key,
    isAwaited: choice === undefined,
    onRead: load,
    onFail: () => {
      setChoice({});
      dispatch(getProductsListFail());
    },
  });

  /** Loads what was chosen; of a link whose filters couldn't be read, these first. */
  const loadAgain = () => {
    if (!choice || (filterPath && !choice.openingFilters)) {
      loadData();
    } else {
      dispatch(clearProductsListStart());
      load(choice);
    }
  };

  useOnReturn(() => {
    if (!choice || !isSameListing(getProductListRequestUrl(store.getState()), ownUrl)) {
      loadAgain();
    }
  });

  return {
    choice: choice ?? {},
    isOpening: choice === undefined || isToBeLoaded,
    hasFailed,
    loadData,
    loadAgain,
    filterProducts: (filters: FiltersData) => loadFromTop({...choice, filters}),
    sortProducts: (sort: SortOrder) => loadFromTop({...choice, sort}),
    handleLoadMore: () => {
      const request = nextPageRequest(store.getState().productsList);
      // Laid out anew beneath another listing, a list may find itself at its end.
      if (request && navigation.isFocused()) {
        dispatch(getProductsListPaginatedStart(request.url, source, request.page));
      }
    },
    /** Asks how many products each filter option has next to these filters. */
    updateFilters: (filters: FiltersData) => {
      dispatch(getFiltersListStart(createCountsRequestUrl(key, filters), source));
    },
    /** The filter screen loads the listing itself, and tells what it asked for. */
    scrollToTopFlatlist: (isApplied: boolean, filters: FiltersData) => {
      if (isApplied) {
        setChoice(current => ({...current, filters}));
        scrollToTop();
      }
    },
  };
}
