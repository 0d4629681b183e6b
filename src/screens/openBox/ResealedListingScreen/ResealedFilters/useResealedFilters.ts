import {useState} from 'react';

import {clearAll, type Groups, pressOption, removeOption} from '@/features/filters/filterGroups';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {ResealedCatalogPage} from '@/models/catalogue';
import type {FilterGroup, FilterOption} from '@/models/filters';
import {trackFilterInteractions} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {categoryPath} from '../resealedListing';
import {allowsOneOption, describeChoice, queryOf} from './resealedFilterRules';

export interface ResealedFiltersInput {
  /** The groups of the listing, with the applied options selected. */
  filterOptions: Groups;
  /** The listed category; empty for the whole catalogue. */
  categorySlug: string;
}

/** One product is requested, because only the groups are wanted. */
const countsPath = (categorySlug: string, query: string) =>
  `${categoryPath(categorySlug)}?size=1&page=1${query && `&${query}`}`;

/** The selection before it is applied. Each change requests the numbers of products that go with it. */
export function useResealedFilters({filterOptions, categorySlug}: ResealedFiltersInput) {
  const {commonEventParams} = useFirebaseEvents();
  const [{groups, query, hasChanged}, setSelection] = useState({
    groups: filterOptions,
    query: queryOf(filterOptions),
    hasChanged: false,
  });
  /** Those of the open group, with the numbers that they had when it was opened. */
  const [openOptions, setOpenOptions] = useState<readonly FilterOption[]>([]);

  const path = countsPath(categorySlug, query);
  const counts = useRequest(
    ['resealed counts', path],
    async () => (await orvikAxiosInstance.get<ResealedCatalogPage>(path)).data.layeredNavigation,
    {isEnabled: hasChanged, isPublic: true},
  );
  const [takenCounts, setTakenCounts] = useState<Groups>();
  if (counts.data && counts.data !== takenCounts) {
    setTakenCounts(counts.data);
    if (counts.data.length > 0) {
      setSelection({groups: counts.data, query, hasChanged});
    }
  }

  // A removed pill calls after its exit animation: the selection may have changed meanwhile.
  const change = (update: (current: Groups) => Groups) =>
    setSelection(current => {
      const next = update(current.groups);
      return {groups: next, query: queryOf(next), hasChanged: true};
    });

  return {
    groups,
    query,
    isLoading: counts.isLoading || counts.isReloading,
    optionsOf: () => openOptions,
    onOpenGroup: ({filters}: FilterGroup) => setOpenOptions(filters),
    onPressOption: (opened: FilterGroup, option: FilterOption) => {
      const code = opened.attribute_code;
      const [pressed] = pressOption([{...opened, filters: [...openOptions]}], code, option, allowsOneOption);
      const select = (current: Groups) =>
        current.map(group => (group.attribute_code === code ? pressed : group));
      setOpenOptions(pressed.filters);
      change(select);
      trackFilterInteractions(
        describeChoice(select(groups), pressed),
        commonEventParams(undefined, 'product lists'),
      );
    },
    onRemoveOption: ({attribute_code}: FilterGroup, option: FilterOption) =>
      change(current => removeOption(current, attribute_code, option)),
    onClearAll: () => change(clearAll),
  };
}
