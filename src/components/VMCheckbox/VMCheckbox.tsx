/*
 * Draws a checkbox or radio button whose checked state belongs to the caller: it keeps no state
 * and only reports presses. The glyph is worked out first, then placed in one of two wrappers that
 * share the same ref, test ID and style. With a handler the wrapper is a touchable with a role and
 * state; without one it is a plain view, left to the touchable around it.
 */
import type {ReactNode, Ref} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import '@/platform/choiceKeys';
import {touchArea} from '@/platform/touchArea';
import {themeStyles} from '@/theme/palettes';
import {activeOpacity} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';

interface VMCheckboxProps {
  ref?: Ref<View>;
  checked?: boolean;
  onPress?: () => void;
  /**
   * Read only when `onPress` is given; the passive form has nothing to disable.
   */
  disabled?: boolean;
  /** A radio button instead of a checkbox. */
  isRound?: boolean;
  size?: number;
  color?: string;
  uncheckedColor?: string;
  checkedIcon?: ReactNode;
  uncheckedIcon?: ReactNode;
  checkboxStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** For screen readers: the text beside the box. */
  accessibilityLabel?: string;
}

export function VMCheckbox({
  ref,
  checked = false,
  onPress,
  disabled = false,
  isRound = false,
  size,
  color,
  uncheckedColor,
  checkedIcon,
  uncheckedIcon,
  checkboxStyle,
  testID = 'checkbox',
  accessibilityLabel,
}: VMCheckboxProps) {
  // One `size` sets both measures, but their defaults differ: without it a 20 glyph sits in a box
  // of at least 24, while a size of 30 makes both 30.
  const glyphSize = size ?? 20;
  const boxSize = size ?? 24;

  // A custom icon replaces the glyph along with its size and colour. An unchecked radio button
  // prefers `color` to `uncheckedColor`; an unchecked checkbox ignores `color`.
  const glyph = checked
    ? (checkedIcon ?? (
        <VMIconFont
          name={isRound ? 'radiobutton-checked' : 'checkbox-active'}
          size={glyphSize}
          color={color ?? themeStyles.primaryColor}
          style={(isRound || glyphSize > 20) && styles.raised}
        />
      ))
    : (uncheckedIcon ?? (
        <VMIconFont
          name={isRound ? 'radiobutton-empty' : 'checkbox-empty'}
          size={glyphSize}
          color={(isRound && color) || (uncheckedColor ?? themeStyles.mediumGray)}
        />
      ));

  // `checkboxStyle` comes last, so a caller can override even the minimum size.
  const box = {ref, testID, style: [styles.box, {minWidth: boxSize, minHeight: boxSize}, checkboxStyle]};

  return onPress ? (
    <TouchableOpacity
      {...box}
      accessibilityRole={isRound ? 'radio' : 'checkbox'}
      aria-checked={checked}
      aria-disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      activeOpacity={activeOpacity}
      {...touchArea(sharedStyles.hitSlop)}
      disabled={disabled}
      onPress={() => onPress()}
    >
      {glyph}
    </TouchableOpacity>
  ) : (
    // The touchable around it handles the press and says what is chosen.
    <View {...box} aria-hidden>
      {glyph}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {margin: 0, padding: 0, alignItems: 'center', justifyContent: 'center'},
  raised: {top: -1},
});
