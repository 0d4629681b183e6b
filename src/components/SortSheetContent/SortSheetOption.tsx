/*
 * Draws one option as a radio button, with its state given both to the eye, by a check mark, and
 * to assistive technology, by `aria-checked`. The row holds no state and only reports presses.
 */
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import '@/platform/choiceKeys';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface SortSheetOptionProps {
  label: string;
  isMarked: boolean;
  /**
   * Leaves out the divider, which separates a row from the one below it.
   */
  isLast: boolean;
  onPress: () => void;
}

/** A row in a sheet's list of options, with a check mark when it is selected. */
export function SortSheetOption({label, isMarked, isLast, onPress}: SortSheetOptionProps) {
  const {colors, roles} = useTheme();

  return (
    <Touchable
      role="radio"
      aria-checked={isMarked}
      onPress={onPress}
      style={[styles.row, !isLast && {borderBottomWidth: 1, borderBottomColor: roles.divider}]}
    >
      <Text style={[styles.label, {color: roles.text}]}>{label}</Text>
      {isMarked && <VMIconFont name="checked" size={20} color={colors.primaryColor} />}
    </Touchable>
  );
}

/**
 * The label may shrink, so a long one wraps instead of pushing the check mark out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: DEFAULT_SIZE,
  },
  label: {flexShrink: 1, fontFamily: fonts.regularFont, fontSize: 16, lineHeight: 20},
});
