/*
 * Shows the buttons for sorting, filters and layout, and keeps the sort sheet's open state itself.
 * The sorting, filters and layout belong to the parent: choices go up through callbacks and come
 * back as props.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SortSheetContent} from '@/components/SortSheetContent/SortSheetContent';
import {VMFilterButton} from '@/components/VMFilterButton/VMFilterButton';
import type {SortingOption} from '@/constants/sorting';
import {t} from '@/i18n';
import {ModalNames} from '@/navigation/sheetNames';
import {MEDIUM_SIZE} from '@/theme/scaling';

/**
 * Generic, so that `onSortChange` receives the caller's own option type with any extra fields.
 */
interface ListingBarProps<Option extends SortingOption> {
  sortOptions: readonly Option[];
  /**
   * The two fields are enough to identify the current option; it may be missing or null.
   */
  currentSorting?: Pick<SortingOption, 'sort_attribute' | 'sort_direction'> | null;
  onSortChange: (option: Option) => void;
  /** Number of applied filters. */
  activeFilters: number;
  onFilter: () => void;
  /** From `useProductsViewMode`. Without it there is no button for the layout. */
  view?: {isGrid: boolean; switchView: () => void};
}

/** The bar below a listing, with the sheet that sorts it. */
export function ListingBar<Option extends SortingOption>({
  sortOptions,
  currentSorting,
  onSortChange,
  activeFilters,
  onFilter,
  view,
}: ListingBarProps<Option>) {
  // Starts closed; the sort button opens the sheet, and closing it or choosing an option hides it.
  const [isSortSheetOpen, setIsSortSheetOpen] = useState(false);
  const closeSortSheet = () => setIsSortSheetOpen(false);
  return (
    <>
      <View style={styles.bar}>
        <VMFilterButton
          onSort={() => setIsSortSheetOpen(true)}
          onFilter={onFilter}
          withLayoutButton={view !== undefined}
          listView={view?.isGrid}
          switchView={view?.switchView}
          activeFilters={activeFilters}
          currentSorting={currentSorting}
        />
      </View>
      <BottomModal
        white
        name={ModalNames.ProductsSortingSheetContent}
        visible={isSortSheetOpen}
        onClose={closeSortSheet}
      >
        <SortSheetContent
          title={t('components:sort')}
          options={sortOptions}
          currentSelection={currentSorting}
          onSortChange={option => {
            // Closes the sheet first, so it doesn't depend on what the parent does with the
            // option.
            closeSortSheet();
            onSortChange(option);
          }}
        />
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({
  // Its rounded corners lie over the end of the list.
  bar: {marginTop: -MEDIUM_SIZE},
});
