/*
 * Lists the sorting options as rows and marks the one that matches the current selection. The
 * content keeps no selection of its own: a press hands the option to the caller and dismisses the
 * sheet, and the mark moves only when the caller passes a new selection.
 */
import {type RefObject} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import type {SheetHandle} from '@/components/sheet/Sheet';
import {usePopupActions} from '@/components/sheet/usePopupActions';
import {BEST_SELLERS, type SortingOption} from '@/constants/sorting';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {SortSheetOption} from './SortSheetOption';

/**
 * `Option` is the caller's own type, so `onSortChange` receives the same object that was in
 * `options`, with any further fields it has.
 */
interface SortSheetContentProps<Option extends SortingOption> {
  /**
   * With null or an empty list only the title is drawn.
   */
  options?: readonly Option[] | null;
  title: string;
  /**
   * Only these two fields are compared, so the selection need not be an object from `options`.
   */
  currentSelection?: Pick<SortingOption, 'sort_attribute' | 'sort_direction'> | null;
  onSortChange: (option: Option) => void;
  sheetRef?: RefObject<SheetHandle | null> | null;
  /** Has no effect. */
  source?: string;
}

/** Content of the sheet that sorts a listing. It is controlled by `currentSelection`. */
export function SortSheetContent<Option extends SortingOption>({
  options,
  title,
  currentSelection,
  onSortChange,
  sheetRef,
}: SortSheetContentProps<Option>) {
  const {roles} = useTheme();
  const [, dismiss] = usePopupActions(sheetRef);
  // With no selection the best sellers row is marked, provided the options contain it. Both
  // attribute and direction must match: two options that sort by the same attribute in opposite
  // directions are never marked together.
  const marked = currentSelection ?? BEST_SELLERS;

  return (
    <View style={[styles.content, {backgroundColor: roles.sheet}]}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {!!options?.length && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.options}>
          {options.map((option, position) => (
            <SortSheetOption
              key={position}
              label={option.label}
              isMarked={
                option.sort_attribute === marked.sort_attribute &&
                option.sort_direction === marked.sort_direction
              }
              isLast={position === options.length - 1}
              onPress={() => {
                // The caller is told before the sheet starts to close. This happens for the marked
                // row too, so the caller may receive the selection it already has.
                onSortChange(option);
                dismiss();
              }}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {flexShrink: 1, paddingBottom: MEDIUM_SIZE},
  title: {marginHorizontal: MEDIUM_SIZE, marginTop: MEDIUM_SIZE, marginBottom: SMALL_SIZE},
  // Padding of the content, because the scroll view would clip the focus ring of a row.
  options: {paddingHorizontal: MEDIUM_SIZE},
});
