/*
 * Turns a filter group into the props of a `FilterRow`: its selected options become pills, and
 * pressing the title passes the whole group to `onPressCategory`. A group without selected options
 * gives an empty list, so just the title appears.
 */
import type {FilterGroup, FilterOption} from '@/models/filters';

import {FilterRow} from './FilterRow';

interface MainFilterCategoryProps {
  item: FilterGroup;
  index: number;
  onPressCategory: (group: FilterGroup) => void;
  toggleSubFilter: (group: FilterGroup, option: FilterOption) => void;
  filterLoading: boolean;
  pointsAtPills?: boolean;
}

/** A filter group with its selected options, which can be removed. */
export const MainFilterCategory = ({
  item,
  index,
  onPressCategory,
  toggleSubFilter,
  filterLoading,
  pointsAtPills,
}: MainFilterCategoryProps) => (
  <FilterRow
    label={item.label}
    pills={item.filters
      .filter(({is_selected}) => is_selected)
      .map(option => ({
        key: `${option.attributeSlug}/${option.slug}`,
        category: item.label,
        text: option.label,
        // `toggleSubFilter` receives the group along with the option, since a slug alone doesn't
        // tell which attribute it belongs to.
        onPress: () => toggleSubFilter(item, option),
      }))}
    index={index}
    disabled={filterLoading}
    pointsAtPills={pointsAtPills}
    testID={`Filters/Group/${item.attribute_code}`}
    onPress={() => onPressCategory(item)}
  />
);
