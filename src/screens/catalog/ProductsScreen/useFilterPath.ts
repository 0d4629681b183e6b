import {useEffect, useEffectEvent} from 'react';

import {useAppNavigation} from '@/navigation/routeParams';
import {saveSelectedFilters} from '@/state/listing/actions';
import {useAppDispatch, useAppStore} from '@/state/storeHooks';
import {
  computeSelectedFiltersForLayeredNavigation,
  getFiltersDataForSelectedLayeredNavigation,
  getSelectedLayeredNavigationForUrl,
  getSortPartFromUrl,
  removeSortFromUrl,
} from '@/utils/filters';

import type {ListingChoice} from './listingRules';

interface FilterPathInput {
  path: string;
  /** The listing whose filter groups were asked for. */
  key: string;
  isAwaited: boolean;
  onRead: (choice: ListingChoice) => void;
  onFail: () => void;
}

/** A link names its filters in words. What to ask for them can be read once the listing's filter groups are there. */
export function useFilterPath({path, key, isAwaited, onRead, onFail}: FilterPathInput) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

  const readPath = useEffectEvent(() => {
    const {layeredNavigation, requestUrl} = store.getState().filtersList;
    if (requestUrl !== key) {
      onFail();
      return;
    }
    const groups = getSelectedLayeredNavigationForUrl(layeredNavigation, removeSortFromUrl(path));
    const filters = getFiltersDataForSelectedLayeredNavigation(groups);
    dispatch(saveSelectedFilters(computeSelectedFiltersForLayeredNavigation(groups)));
    onRead({filters, openingFilters: filters, sort: getSortPartFromUrl(path) ?? undefined});
  });

  useEffect(() => {
    if (!isAwaited) {
      return undefined;
    }
    let wasLoading = true;
    const stopWaiting = store.subscribe(() => {
      const isLoading = store.getState().filtersList.isLoading === true;
      const isAnswered = wasLoading && !isLoading;
      wasLoading = isLoading;
      // An answer that comes while another screen is in front is that one's.
      if (isAnswered && navigation.isFocused()) {
        stopWaiting();
        readPath();
      }
    });
    return stopWaiting;
  }, [isAwaited, path, key, store, navigation]);
}
