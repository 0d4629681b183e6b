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
  /** The filter part of a link: "brand-3334/apple". */
  path: string;
  /** The listing whose filter groups were requested. */
  key: string;
  /** The path hasn't been read yet. */
  isPending: boolean;
  onRead: (choice: ListingChoice) => void;
  onFail: () => void;
}

/** A link names its filters by slug. The listing's filter groups, once loaded, tell which values to request. */
export function useFilterPath({path, key, isPending, onRead, onFail}: FilterPathInput) {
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
    onRead({filters, sort: getSortPartFromUrl(path) ?? undefined});
  });

  useEffect(() => {
    if (!isPending) {
      return undefined;
    }
    let wasLoading = true;
    return store.subscribe(() => {
      const isLoading = store.getState().filtersList.isLoading === true;
      const hasEnded = wasLoading && !isLoading;
      wasLoading = isLoading;
      // While another listing has the focus, the groups in the store are that one's.
      if (hasEnded && navigation.isFocused()) {
        readPath();
      }
    });
  }, [isPending, path, key, store, navigation]);
}
