/*
 * Draws a checkbox without state of its own: icon and colour follow `isTicked`, and a press merely
 * calls `onToggle`. The tick changes once the caller renders it again with the new value.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

interface TickRowProps {
  isTicked: boolean;
  /**
   * Gets no argument, so the caller derives the new value from the current one.
   */
  onToggle: () => void;
  testID: string;
  children: ReactNode;
}

/** A checkbox whose whole row can be pressed. */
export function TickRow({isTicked, onToggle, testID, children}: TickRowProps) {
  const {colors, roles} = useTheme();
  return (
    <Touchable role="checkbox" aria-checked={isTicked} testID={testID} style={styles.row} onPress={onToggle}>
      <VMIconFont
        name={isTicked ? 'checkbox-active' : 'checkbox-empty'}
        color={isTicked ? colors.green : roles.faintText}
      />
      <View style={styles.text}>{children}</View>
    </Touchable>
  );
}

/**
 * The row fills the width its neighbours leave, and the inner `flex` makes long texts wrap beside
 * the icon.
 */
const styles = StyleSheet.create({
  row: {flex: 1, flexDirection: 'row', gap: SMALL_SIZE, paddingVertical: 6},
  text: {flex: 1},
});
