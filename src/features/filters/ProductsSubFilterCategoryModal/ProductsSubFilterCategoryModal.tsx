import {BottomModal} from '@/components/BottomModal/BottomModal';
import type {FilterGroup, FilterOption} from '@/models/filters';

import {OptionsOfGroup} from './OptionsOfGroup';

export interface ProductsSubFilterCategoryModalProps {
  visible: boolean;
  onCloseModal: () => void;
  /** The open group as it was when it was opened. */
  selectedFilterCategory?: FilterGroup;
  /** Its options as they are now; none while the group is gone. */
  options?: readonly FilterOption[];
  onPressSubFilter: (option: FilterOption) => void;
  /** Clears the group; without it nothing offers to. */
  onDeleteFilters?: () => void;
  filterLoading: boolean;
}

/** The options of one filter group, over the whole screen. */
export function ProductsSubFilterCategoryModal({
  visible,
  selectedFilterCategory,
  ...content
}: ProductsSubFilterCategoryModalProps) {
  return (
    <BottomModal
      visible={visible}
      fullscreen
      white
      swipeable={false}
      snapPoints={WHOLE_WINDOW}
      onClose={content.onCloseModal}
    >
      {selectedFilterCategory && <OptionsOfGroup group={selectedFilterCategory} {...content} />}
    </BottomModal>
  );
}

const WHOLE_WINDOW = ['100%'];
