import type {LayeredNavigationFilter, LayeredNavigationGroup} from '@/models/catalogue';
import type {FilterInteraction} from '@/tracking/interactionEvents';
import {removeNumberEndings} from '@/utils/text';

export type AppliedFilterGroup = {label: string; filters: LayeredNavigationFilter[]};

/** The applied options by group; groups of one label share a row. */
export function appliedFilterRows(
  groups: readonly LayeredNavigationGroup[],
  applied: readonly LayeredNavigationFilter[],
): AppliedFilterGroup[] {
  const slugs = new Set(applied.map(({slug}) => slug));
  const rows = new Map<string, LayeredNavigationFilter[]>();
  for (const {label, filters} of groups) {
    const options = filters.filter(({slug}) => slugs.has(slug));
    if (options.length > 0) {
      rows.set(label, [...(rows.get(label) ?? []), ...options]);
    }
  }
  return [...rows].map(([label, filters]) => ({label, filters}));
}

/** The groups with one option marked, or no longer marked. */
export const markFilter = (
  groups: readonly LayeredNavigationGroup[],
  isInGroup: (group: LayeredNavigationGroup) => boolean,
  slug: string,
  is_selected: boolean,
): LayeredNavigationGroup[] =>
  groups.map(group =>
    isInGroup(group)
      ? {
          ...group,
          filters: group.filters.map(option => (option.slug === slug ? {...option, is_selected} : option)),
        }
      : group,
  );

/** What events tell of a removed option and of those that remain. */
export function describeRemoval(
  groups: readonly LayeredNavigationGroup[],
  remaining: readonly LayeredNavigationFilter[],
  category: string,
  slug: string,
): FilterInteraction {
  const slugs = new Set(remaining.map(option => option.slug));
  const held = groups
    .map(({attribute_code, filters}) => ({
      attribute_code,
      values: filters
        .filter(option => slugs.has(option.slug))
        .map(option => removeNumberEndings(option.slug)),
    }))
    .filter(({values}) => values.length > 0);
  return {
    type: 'filter_clear',
    category,
    selectedFilters: slug,
    allFiltersSelectedCategories: held.map(({attribute_code}) => attribute_code).join('|'),
    allFiltersSelectedValues: held.map(({values}) => values.join(',')).join('|'),
  };
}
