import type {Groups} from '@/features/filters/filterGroups';
import type {FilterGroup} from '@/models/filters';
import type {FilterInteraction} from '@/tracking/interactionEvents';
import {getFiltersDataForSelectedLayeredNavigationNEW} from '@/utils/filters';
import {removeNumberEndings} from '@/utils/text';

const GROUPS_WITH_ONE_OPTION = ['pret', 'rating minim'];

export const allowsOneOption = (groupLabel: string) =>
  GROUPS_WITH_ONE_OPTION.includes(groupLabel.toLocaleLowerCase());

/** An answer doesn't tell in which group an option was selected, but the query counts each in one group only. */
const withOwnGroup = (groups: Groups): FilterGroup[] =>
  groups.map(({attribute_code, filters, ...group}) => ({
    ...group,
    attribute_code,
    filters: filters.map(option =>
      group.is_selected && option.is_selected ? {...option, categoryAttributeCode: attribute_code} : option,
    ),
  }));

/** The query parameters of the selected options. */
export const queryOf = (groups: Groups): string =>
  getFiltersDataForSelectedLayeredNavigationNEW(withOwnGroup(groups)).data;

/** For analytics. The group that was changed counts among the selected ones, even if nothing is left in it. */
export function describeChoice(groups: Groups, changed: FilterGroup): FilterInteraction {
  const selected = groups.filter(
    group => group.is_selected || group.attribute_code === changed.attribute_code,
  );
  return {
    type: 'filter_apply',
    category: removeNumberEndings(changed.slug),
    selectedFilters: selected.map(({slug}) => slug).join(','),
    allFiltersSelectedCategories: selected.map(({slug}) => removeNumberEndings(slug)).join('|'),
    allFiltersSelectedValues: selected
      .map(({filters}) => filters.filter(({is_selected}) => is_selected))
      .filter(options => options.length > 0)
      .map(options => options.map(({slug}) => removeNumberEndings(slug)).join(','))
      .join('|'),
  };
}
