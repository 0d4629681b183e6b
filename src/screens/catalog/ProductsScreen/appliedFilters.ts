import {type Groups, isSameOption} from '@/features/filters/filterGroups';
import type {FilterGroup, FilterOption} from '@/models/filters';

export type AppliedFilterGroup = {label: string; filters: FilterOption[]};

/**
 * The groups with exactly the applied options selected. Until the next answer arrives, the groups' own `is_selected` is
 * from before the last change.
 */
export const selectApplied = (groups: Groups, applied: readonly FilterOption[]): FilterGroup[] =>
  groups.map(group => ({
    ...group,
    filters: group.filters.map(option => ({
      ...option,
      categoryAttributeCode: group.attribute_code,
      is_selected: applied.some(
        ({categoryAttributeCode: code = group.attribute_code, ...filter}) =>
          code === group.attribute_code && isSameOption(filter, option),
      ),
    })),
  }));

/** The selected options, one row per label: groups with the same label share a row. */
export function appliedFilterRows(groups: Groups): AppliedFilterGroup[] {
  const rows = new Map<string, FilterOption[]>();
  for (const {label, filters} of groups) {
    const marked = filters.filter(({is_selected}) => is_selected);
    if (marked.length > 0) {
      rows.set(label, [...(rows.get(label) ?? []), ...marked]);
    }
  }
  return [...rows].map(([label, filters]) => ({label, filters}));
}
