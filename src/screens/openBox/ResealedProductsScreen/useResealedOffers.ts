/*
 * Keeps the filter groups, the sort order and whether the shopper has chosen anything in one state
 * object, and derives the shown offers from it on each render. Until the first choice the offers
 * keep their given order behind those of the favourite store. From then on they are filtered and
 * sorted by price, even if the choice was to clear the filters.
 */
import {useState} from 'react';

import type {SortingOption} from '@/constants/sorting';
import {selectedOptions} from '@/features/filters/filterGroups';
import type {FilterGroup} from '@/models/filters';
import type {ResealedOffer} from '@/models/product';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {toBani} from '@/utils/prices';

import {filterGroupsOf, filterOffers} from './resealedFilters';

export const SORTING_OPTIONS: readonly [SortingOption, SortingOption] = [
  {label: 'Pret crescator', sort_attribute: 'price', sort_direction: 'asc'},
  {label: 'Pret descrescator', sort_attribute: 'price', sort_direction: 'desc'},
];

/**
 * Sorts the array it is given, so it must get a copy; filterOffers returns a new array even when
 * nothing is selected.
 */
const sortByPrice = (offers: ResealedOffer[], {sort_direction}: SortingOption) => {
  const sign = sort_direction === 'desc' ? -1 : 1;
  return offers.sort(
    (one, other) => sign * (toBani(one.price.selling_price) - toBani(other.price.selling_price)),
  );
};

/** The sorted and filtered offers. By default those of the favourite store come first. */
export function useResealedOffers(offers: readonly ResealedOffer[]) {
  const {favoriteStore} = useGeneralState();
  // Built on the first render only: later offers or another favourite store don't change the
  // groups.
  const [arrangement, setArrangement] = useState(() => ({
    groups: filterGroupsOf(offers, favoriteStore?.storeId),
    sorting: SORTING_OPTIONS[0],
    isChosen: false,
  }));
  const {groups, sorting} = arrangement;

  const isInFavorite = ({stock}: ResealedOffer) =>
    stock.store_availability_location.id === favoriteStore?.storeId;
  const shownOffers = arrangement.isChosen
    ? sortByPrice(filterOffers(offers, groups), sorting)
    : [...offers.filter(isInFavorite), ...offers.filter(offer => !isInFavorite(offer))];

  return {
    shownOffers,
    /** A new object with each choice of the shopper, also of what was chosen before. */
    arrangement,
    groups,
    activeFilters: selectedOptions(groups).length,
    sorting,
    // Each change carries the other half of the arrangement along, so sorting keeps the filters
    // and filtering keeps the order.
    changeFilters: (changed: FilterGroup[]) => setArrangement({groups: changed, sorting, isChosen: true}),
    changeSorting: (changed: SortingOption) => setArrangement({groups, sorting: changed, isChosen: true}),
  };
}
