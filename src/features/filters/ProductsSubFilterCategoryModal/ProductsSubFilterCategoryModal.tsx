import {FilterSheet} from '@/features/filters/FilterSheet';
import type {FilterGroup, FilterOption} from '@/models/filters';

import {OptionsOfGroup} from './OptionsOfGroup';

export interface ProductsSubFilterCategoryModalProps {
  visible: boolean;
  onCloseModal: () => void;
  /** Applies the selection, for screens that don't apply each press immediately. */
  onApply?: () => void;
  /** The group at the time when the sheet was opened. */
  selectedFilterCategory?: FilterGroup;
  /** The group's current options; undefined when the group no longer exists. */
  options?: readonly FilterOption[];
  onPressSubFilter: (option: FilterOption) => void;
  /** Clears the group's filters. Without it there is no button for that. */
  onDeleteFilters?: () => void;
  filterLoading: boolean;
}

/** A full-screen sheet with the options of one filter group. */
export function ProductsSubFilterCategoryModal({
  visible,
  selectedFilterCategory,
  ...content
}: ProductsSubFilterCategoryModalProps) {
  return (
    <FilterSheet visible={visible} onClose={content.onCloseModal}>
      {selectedFilterCategory && <OptionsOfGroup group={selectedFilterCategory} {...content} />}
    </FilterSheet>
  );
}
