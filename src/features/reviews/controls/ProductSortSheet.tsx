import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SortSheetContent} from '@/components/SortSheetContent/SortSheetContent';
import {reviewSortingOptions} from '@/constants/sorting';
import type {ReviewOrder} from '@/gateway/services/ReviewService';
import {t} from '@/i18n';
import {ModalNames} from '@/navigation/sheetNames';

const OPTIONS = reviewSortingOptions.map(option => ({...option, sort_direction: 'desc'}) as const);

interface ProductSortSheetProps {
  isOpen: boolean;
  currentSorting: ReviewOrder;
  onClose: () => void;
  onSortChange: (order: ReviewOrder) => void;
}

/** The sort order of reviews or questions. A selection applies at once. */
export const ProductSortSheet = ({isOpen, currentSorting, onClose, onSortChange}: ProductSortSheetProps) => (
  <BottomModal white name={ModalNames.SortingSheetContent} visible={isOpen} onClose={onClose}>
    <SortSheetContent
      title={t('components:sort')}
      options={OPTIONS}
      currentSelection={{sort_attribute: currentSorting, sort_direction: 'desc'}}
      onSortChange={({sort_attribute}) => {
        onClose();
        onSortChange(sort_attribute);
      }}
    />
  </BottomModal>
);
