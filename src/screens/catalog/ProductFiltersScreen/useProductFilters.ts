/*
 * Turns presses on filters into a new selection, requests and tracking. A change is computed from
 * `latestGroups()`, shown at once through `replaceGroups`, then saved and sent as two requests,
 * one for the counts and one for the listing; the answers reach the screen through the store and
 * `useFilterGroups`. Applying reloads the listing and goes back, closing just goes back, as the
 * changes have been sent already.
 */
import {useSelector} from 'react-redux';

import {
  describeClearedAll,
  describeClearedGroup,
  describePress,
  describeRemoval,
} from '@/features/filters/filterEvents';
import {
  clearAll,
  clearGroup,
  pressOption,
  removeOption,
  selectedOptions,
} from '@/features/filters/filterGroups';
import type {FilterGroup, FilterOption, FiltersData} from '@/models/filters';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {getFiltersListStart, getProductsListStart, saveSelectedFilters} from '@/state/listing/actions';
import {getFiltersLoading} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import type {FilterInteraction} from '@/tracking/interactionEvents';
import {trackFilterInteractions} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';
import {getFiltersDataForSelectedLayeredNavigation} from '@/utils/filters';
import {createCountsRequestUrl, createListingRequestUrl, listingOf} from '@/utils/listing';

import {useFilterGroups} from './useFilterGroups';

/** The filters of the listing beneath this screen. Each change reloads the listing at once. */
export function useProductFilters() {
  const {q, categoryKey, sortOptions, scrollToTopFlatlist} = useRouteParams<'ProductFilters'>() ?? {};
  const {source, key} = listingOf({q, categoryKey});
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const {commonEventParams} = useFirebaseEvents();
  const {groups, areStored, latestGroups, replaceGroups} = useFilterGroups();
  const isLoading = useSelector(getFiltersLoading) === true;

  // Starts at page 1, because the pages loaded so far belong to the previous selection, and hands
  // the filters to the listing's scroll callback if the route has one.
  const loadListing = (filters: FiltersData) => {
    dispatch(getProductsListStart(createListingRequestUrl(key, filters, sortOptions), source, 1));
    scrollToTopFlatlist?.(true, filters);
  };

  // Leaves the groups on screen and the tracking alone, which is why `recover` can use it to
  // repeat the current selection.
  const loadWithCounts = (next: FilterGroup[]) => {
    const filters = getFiltersDataForSelectedLayeredNavigation(next);
    dispatch(saveSelectedFilters(selectedOptions(next)));
    dispatch(getFiltersListStart(createCountsRequestUrl(key, filters), source));
    loadListing(filters);
  };

  // `replaceGroups` comes first: it updates `latestGroups()` immediately, so a second change
  // before the next render builds on this one.
  const change = (next: FilterGroup[], interaction: FilterInteraction) => {
    replaceGroups(next);
    loadWithCounts(next);
    trackFilterInteractions(interaction, commonEventParams(undefined, 'product lists'));
  };

  return {
    groups,
    areStored,
    isLoading,
    hasFilters: getFiltersDataForSelectedLayeredNavigation(groups).data !== '',
    /** Loads the groups again after a failed request, which empties them in the store. */
    recover: () => loadWithCounts([...latestGroups()]),
    // Takes just the code from the given group, which may stem from an older render; the selection
    // itself comes from `latestGroups()`.
    removeOption: ({attribute_code}: FilterGroup, option: FilterOption) => {
      const next = removeOption(latestGroups(), attribute_code, option);
      change(next, describeRemoval(next, attribute_code, option));
    },
    pressOption: ({attribute_code}: FilterGroup, option: FilterOption) => {
      const next = pressOption(latestGroups(), attribute_code, option);
      change(next, describePress(next, attribute_code, option));
    },
    clearGroup: (group: FilterGroup) => {
      const next = clearGroup(latestGroups(), group.attribute_code);
      change(next, describeClearedGroup(next, group));
    },
    // Both arguments are evaluated before `change` runs, so the event describes the groups as they
    // were before clearing. The other events are given the groups after the change.
    clearAll: () => change(clearAll(latestGroups()), describeClearedAll(latestGroups())),
    apply: () => {
      // Not again for the second press of a double tap.
      if (navigation.isFocused()) {
        // Saved again here because `apply` may be pressed without a change before it.
        dispatch(saveSelectedFilters(selectedOptions(latestGroups())));
        loadListing(getFiltersDataForSelectedLayeredNavigation(latestGroups()));
        navigation.goBack();
      }
    },
    close: () => {
      if (navigation.isFocused()) {
        navigation.goBack();
      }
    },
  };
}
