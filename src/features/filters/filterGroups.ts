/*
 * Computes new filter groups when an option is pressed or removed, or when one group or all of
 * them are cleared, and lists what is selected. Changes to one group go through a shared helper
 * that finds it by `attribute_code` and derives its `is_selected` from the new options, so the two
 * stay in step. Groups and options are copied, not mutated.
 */
import type {FilterGroup, FilterOption} from '@/models/filters';
import {isRatingGroup} from '@/utils/filters';

export type Groups = readonly FilterGroup[];

/** Slugs aren't unique in the group that mixes several attributes. */
export const isSameOption = (first: FilterOption, second: FilterOption) =>
  first.slug === second.slug && first.attributeSlug === second.attributeSlug;

const withOptions = (groups: Groups, code: string, change: (group: FilterGroup) => FilterOption[]) =>
  groups.map(group => {
    // Other groups keep their identity, so a comparison by reference sees them as unchanged.
    if (group.attribute_code !== code) {
      return group;
    }
    const filters = change(group);
    return {...group, filters, is_selected: filters.some(({is_selected}) => is_selected)};
  });

/**
 * An option that isn't selected is returned as the same object, not copied.
 */
const unmarked = (option: FilterOption) => (option.is_selected ? {...option, is_selected: false} : option);

/** `allowsOne`: whether a group with this label has one selected option at most. */
export const pressOption = (
  groups: Groups,
  code: string,
  pressed: FilterOption,
  allowsOne = isRatingGroup,
): FilterGroup[] =>
  withOptions(groups, code, ({label, filters}) =>
    filters.map(option => {
      // With A selected in a group that allows one, pressing B deselects A and selects B. Pressing
      // B again leaves none selected.
      if (isSameOption(option, pressed)) {
        return {...option, categoryAttributeCode: code, is_selected: !option.is_selected};
      }
      return allowsOne(label) ? unmarked(option) : option;
    }),
  );

export const removeOption = (groups: Groups, code: string, removed: FilterOption): FilterGroup[] =>
  withOptions(groups, code, ({filters}) =>
    filters.map(option => (isSameOption(option, removed) ? unmarked(option) : option)),
  );

export const clearGroup = (groups: Groups, code: string): FilterGroup[] =>
  withOptions(groups, code, ({filters}) => filters.map(unmarked));

export const clearAll = (groups: Groups): FilterGroup[] =>
  groups.map(group => ({...group, filters: group.filters.map(unmarked), is_selected: false}));

/** The selected options, with their group, as the store keeps them. */
export const selectedOptions = (groups: Groups) =>
  groups.flatMap(group =>
    group.filters.filter(({is_selected}) => is_selected).map(option => ({...option, parentSlug: group.slug})),
  );
