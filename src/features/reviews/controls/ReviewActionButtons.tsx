import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {reviewFilteringOptions} from '@/constants/sorting';
import type {ReviewOrder} from '@/gateway/services/ReviewService';
import {t} from '@/i18n';
import type {ReviewsSummaryItem} from '@/models/reviews';
import {ModalNames} from '@/navigation/sheetNames';

import {generateFilteredOptions} from './filterOptions';
import {ProductSortSheet} from './ProductSortSheet';
import {ReviewFilterSheetContent, type StarFilter} from './ReviewFilterSheetContent';
import {TwoLineButton} from './TwoLineButton';

type OpenSheet = 'sort' | 'filter';

interface ReviewActionButtonsProps {
  ratingDistribution: ReviewsSummaryItem['ratingDistribution'];
  currentSorting: ReviewOrder;
  onSortChange: (order: ReviewOrder) => void;
  currentFiltering: StarFilter;
  onFilterChange: (filter: StarFilter) => void;
}

/** The buttons for sorting a list of reviews and filtering it by stars. */
export function ReviewActionButtons({
  ratingDistribution,
  currentSorting,
  onSortChange,
  currentFiltering,
  onFilterChange,
}: ReviewActionButtonsProps) {
  const [openSheet, setOpenSheet] = useState<OpenSheet>();
  // `onClose` comes after the closing animation, when the other sheet may already be open.
  const close = (sheet: OpenSheet) => () =>
    setOpenSheet(current => (current === sheet ? undefined : current));

  return (
    <View style={styles.row}>
      <TwoLineButton
        width="48%"
        title={t('components:sort')}
        choice={t(`sortingOptions:${currentSorting}`)}
        testID="Reviews/Sort"
        onPress={() => setOpenSheet('sort')}
      />
      <TwoLineButton
        width="48%"
        title={t('components:show')}
        choice={reviewFilteringOptions[currentFiltering || 0].label}
        testID="Reviews/Filter"
        onPress={() => setOpenSheet('filter')}
      />
      <ProductSortSheet
        isOpen={openSheet === 'sort'}
        currentSorting={currentSorting}
        onClose={close('sort')}
        onSortChange={onSortChange}
      />
      <BottomModal
        white
        name={ModalNames.ReviewFilterSheetContent}
        visible={openSheet === 'filter'}
        onClose={close('filter')}
      >
        <ReviewFilterSheetContent
          options={generateFilteredOptions(ratingDistribution)}
          currentFiltering={currentFiltering}
          onClose={close('filter')}
          onFilterChange={onFilterChange}
        />
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between'},
});
