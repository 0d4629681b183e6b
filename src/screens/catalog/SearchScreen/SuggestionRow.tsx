/*
 * Provides the row shared by the history and the suggestions, and the icon button that can stand
 * at either end of it. The end buttons are siblings of the row's main target and not nested in it,
 * so pressing one doesn't also trigger the row's `onPress`. Only the main target is marked here as
 * a stop for the arrow keys.
 */
import type {ReactNode} from 'react';
import {StyleSheet, TouchableHighlight, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {type GlyphName, VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {arrowStop} from './useArrowKeys';

interface SuggestionRowProps {
  testID: string;
  children: ReactNode;
  onPress: () => void;
  /** Separate buttons at the start and the end of the row. */
  leading?: ReactNode;
  /**
   * May also be `false`, which counts as no button.
   */
  trailing?: ReactNode;
}

/**
 * The content has a side padding of 5 next to a button. At an end without one, `paddingLeft` or
 * `paddingRight` overrides it with `DEFAULT_SIZE`, so the text keeps its distance from the screen
 * edge.
 */
export function SuggestionRow({testID, children, onPress, leading, trailing}: SuggestionRowProps) {
  const {colors, isDark, roles} = useTheme();
  return (
    <View style={[styles.row, {borderBottomColor: isDark ? colors.inputBackground : roles.page}]}>
      {leading}
      <TouchableHighlight
        {...arrowStop}
        accessibilityRole="button"
        testID={testID}
        underlayColor={roles.pressed}
        style={styles.target}
        onPress={onPress}
      >
        <View style={[styles.content, !leading && styles.atLeftEdge, !trailing && styles.atRightEdge]}>
          {children}
        </View>
      </TouchableHighlight>
      {trailing}
    </View>
  );
}

interface RowButtonProps {
  label: string;
  /** Unique per row: "Search/RemoveTerm telefon". */
  testID: string;
  glyph: GlyphName;
  /**
   * Sizes the glyph alone; the button's style is 48 wide for any value.
   */
  size: number;
  onPress: () => void;
}

export function RowButton({label, testID, glyph, size, onPress}: RowButtonProps) {
  const {roles} = useTheme();
  return (
    <Touchable label={label} testID={testID} style={styles.button} onPress={onPress}>
      <VMIconFont name={glyph} size={size} color={roles.placeholder} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'stretch', minHeight: 48, borderBottomWidth: 1},
  // The focus outline is drawn inside the row; outside it the next rows would cover it.
  target: {flex: 1, justifyContent: 'center', outlineOffset: -2},
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    paddingVertical: SMALL_SIZE,
    paddingHorizontal: 5,
  },
  atLeftEdge: {paddingLeft: DEFAULT_SIZE},
  atRightEdge: {paddingRight: DEFAULT_SIZE},
  button: {width: 48, alignItems: 'center', justifyContent: 'center'},
});
