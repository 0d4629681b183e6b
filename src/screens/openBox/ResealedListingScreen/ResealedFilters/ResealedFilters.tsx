/*
 * Edits the listing's filters in a sheet, with the category as the first row. The draft lives in
 * `useResealedFilters`, and the listing hears of it when `onApply` passes the query to `onSave`.
 * Choosing or deleting a category bypasses the draft and goes straight to the parent.
 */
import {FilterPanel} from '@/features/filters/FilterPanel';
import {FilterRow} from '@/features/filters/FilterRow';
import {FilterSheet} from '@/features/filters/FilterSheet';
import {t} from '@/i18n';

import {WHOLE_CATALOGUE} from '../resealedListing';
import {type ResealedFiltersInput, useResealedFilters} from './useResealedFilters';

interface ResealedFiltersProps extends ResealedFiltersInput {
  /** Name of the listed category. */
  selectedCategory: string;
  /** Applies the filters: the query parameters of the listing's request. */
  onSave: (filters: string) => void;
  onClose: () => void;
  onOpenCategories: () => void;
  onDeleteCategory: () => void;
}

/** The filters of the open-box catalogue. */
export const ResealedFilters = ({isVisible, ...filters}: ResealedFiltersProps & {isVisible: boolean}) => (
  <FilterSheet visible={isVisible} onClose={filters.onClose}>
    <Filters {...filters} />
  </FilterSheet>
);

/** Unmounts with the sheet, which discards unapplied changes. */
function Filters({
  selectedCategory,
  onSave,
  onClose,
  onOpenCategories,
  onDeleteCategory,
  ...input
}: ResealedFiltersProps) {
  // `changes` holds the draft's handlers and the open group's options, which the panel takes as
  // they are.
  const {groups, query, isLoading, ...changes} = useResealedFilters(input);
  // The label of the whole catalogue counts as no category, so the row then has no pill to delete.
  const category = selectedCategory === WHOLE_CATALOGUE ? '' : selectedCategory;
  return (
    <FilterPanel
      groups={groups}
      hasFilters={query !== ''}
      isLoading={isLoading}
      firstRow={
        <FilterRow
          label="Categorie produse resigilate"
          pills={
            category
              ? [
                  {
                    key: category,
                    category: 'Categorie',
                    text: category,
                    // Takes effect at once, without `onApply`. Closing then drops the draft, which
                    // was made for the deleted category.
                    onPress: () => {
                      onDeleteCategory();
                      onClose();
                    },
                  },
                ]
              : []
          }
          index={0}
          testID="Filters/Category"
          onPress={onOpenCategories}
        />
      }
      {...changes}
      onApply={() => {
        // An empty `query` is handed on too: that is how removing the last option reaches the
        // listing.
        onSave(query);
        onClose();
      }}
      cancelLabel={t('misc:abort')}
      onCancel={onClose}
    />
  );
}
