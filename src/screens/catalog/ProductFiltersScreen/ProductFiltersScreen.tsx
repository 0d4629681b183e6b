/*
 * Connects the filter panel to `useProductFilters`: the panel draws the groups and reports
 * presses, the hook changes the selection and reloads the listing. While the store has no groups,
 * after a failed request, the panel still gets the groups last shown but no options for them, and
 * opening a group asks for the data again.
 */
import {Screen} from '@/components/Screen/Screen';
import {FilterPanel} from '@/features/filters/FilterPanel';
import type {FilterGroup} from '@/models/filters';

import {useProductFilters} from './useProductFilters';

/** The promotions are checkboxes above the listing. */
const PROMOTIONS_GROUP = 'promotions';

export function ProductFiltersScreen() {
  const filters = useProductFilters();

  // Looks the group up by its code, so that options and clearing use the groups of this render
  // whatever object the panel passes in. Undefined if the group is no longer there.
  const currentGroup = ({attribute_code}: FilterGroup) =>
    filters.groups.find(group => group.attribute_code === attribute_code);

  return (
    <Screen title="Filtre" hidesTabBar header={null}>
      <FilterPanel
        pointsAtPills
        groups={filters.groups.filter(({attribute_code}) => attribute_code !== PROMOTIONS_GROUP)}
        hasFilters={filters.hasFilters}
        isLoading={filters.isLoading}
        optionsOf={group => (filters.areStored ? currentGroup(group)?.filters : undefined)}
        onOpenGroup={() => {
          if (!filters.areStored) {
            filters.recover();
          }
        }}
        onPressOption={filters.pressOption}
        onRemoveOption={filters.removeOption}
        onClearGroup={group => {
          const current = currentGroup(group);
          if (current) {
            filters.clearGroup(current);
          }
        }}
        onClearAll={filters.clearAll}
        onApply={filters.apply}
        onCancel={filters.close}
      />
    </Screen>
  );
}
