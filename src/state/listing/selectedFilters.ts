import type {LayeredNavigationGroup} from '@/models/catalogue';
import type {FilterOption} from '@/models/filters';

/** The filters that an answer marks as applied, with their group: another group may have one with the same slug. */
export function selectedFiltersOf(groups: LayeredNavigationGroup[] = []): FilterOption[] {
  return groups
    .filter(group => group.is_selected)
    .flatMap(group =>
      group.filters
        .filter(filter => filter.is_selected)
        .map(filter => ({...filter, categoryAttributeCode: group.attribute_code})),
    );
}
