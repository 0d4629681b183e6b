/*
 * Builds the tracking events for changes to the filters. The functions are pure: they read the
 * groups and return a `filter_apply` or `filter_clear` event, which the caller has to send. Lists
 * within a group are joined with commas and groups with "|", and groups without a selected option
 * are left out.
 */
import type {FilterGroup, FilterOption} from '@/models/filters';
import type {FilterInteraction} from '@/tracking/interactionEvents';
import {removeNumberEndings} from '@/utils/text';

import {isSameOption, type Groups} from './filterGroups';

const chosenIn = ({filters}: FilterGroup) => filters.filter(({is_selected}) => is_selected);
const withChoice = (groups: Groups) => groups.filter(group => chosenIn(group).length > 0);

const codesOf = (groups: Groups) =>
  withChoice(groups)
    .map(({attribute_code}) => attribute_code)
    .join('|');

/** The selected options by group, "apple,samsung|negru". */
const valuesOf = (groups: Groups) =>
  withChoice(groups)
    .map(group =>
      chosenIn(group)
        .map(({slug}) => removeNumberEndings(slug))
        .join(','),
    )
    .join('|');

/**
 * Compares codes, so it drops the group even when that is a different object from an earlier
 * state.
 */
const others = (groups: Groups, code: string) => groups.filter(({attribute_code}) => attribute_code !== code);
/**
 * Keeps number endings, unlike `valuesOf`: "apple-1" stays as it is here but becomes "apple"
 * there.
 */
const slugsOf = (options: FilterOption[]) => options.map(({slug}) => slug).join(',');

/** For a removed filter. Here and below, `groups` is the state after the change. */
export const describeRemoval = (groups: Groups, code: string, removed: FilterOption): FilterInteraction => ({
  type: 'filter_clear',
  category: code,
  selectedFilters: removed.slug,
  allFiltersSelectedCategories: codesOf(groups),
  allFiltersSelectedValues: valuesOf(groups),
});

/** For an option that was selected or deselected. */
export function describePress(groups: Groups, code: string, pressed: FilterOption): FilterInteraction {
  // The selection is read from `groups`, not from the pressed option's own flag, which may date
  // from before the press.
  const chosen = groups.filter(({attribute_code}) => attribute_code === code).flatMap(chosenIn);
  // The option is no longer selected, so it was turned off. The categories then omit its group
  // even if other options in it remain selected, while the values still include those.
  if (!chosen.some(option => isSameOption(option, pressed))) {
    return {
      ...describeRemoval(groups, code, pressed),
      allFiltersSelectedCategories: codesOf(others(groups, code)),
    };
  }
  return {
    type: 'filter_apply',
    category: code,
    selectedFilters: slugsOf(chosen),
    allFiltersSelectedCategories: codesOf(groups),
    allFiltersSelectedValues: valuesOf(groups),
  };
}

/**
 * `cleared` must be the group as it was before clearing, since its selected options are listed.
 * The categories come from group slugs without number endings, not from attribute codes.
 */
export const describeClearedGroup = (groups: Groups, cleared: FilterGroup): FilterInteraction => ({
  type: 'filter_clear',
  category: cleared.attribute_code,
  selectedFilters: slugsOf(chosenIn(cleared)),
  allFiltersSelectedCategories: withChoice(others(groups, cleared.attribute_code))
    .map(({slug}) => removeNumberEndings(slug))
    .join('|'),
  allFiltersSelectedValues: valuesOf(groups),
});

/**
 * Takes the state before the change, because afterwards no selected options would be left to
 * describe.
 */
export const describeClearedAll = (groupsBefore: Groups): FilterInteraction => ({
  type: 'filter_clear',
  category: codesOf(groupsBefore),
  selectedFilters: valuesOf(groupsBefore),
  allFiltersSelectedCategories: '',
  allFiltersSelectedValues: '',
});
