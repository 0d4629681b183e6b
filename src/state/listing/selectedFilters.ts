import type {LayeredNavigationFilter, LayeredNavigationGroup} from '@/models/catalogue';

/** The filters that an answer marks as applied. */
export function selectedFiltersOf(groups: LayeredNavigationGroup[] = []): LayeredNavigationFilter[] {
  return groups
    .filter(group => group.is_selected)
    .flatMap(group => group.filters.filter(filter => filter.is_selected));
}
