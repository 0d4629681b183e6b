/*
 * Stacks a small, slightly faded title above its children, 10 apart, and leaves 24 below so that
 * the next example stands clear. The title takes its colour from the theme, so it follows the
 * gallery's switch.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** One state of a component with a heading. */
export function Example({title, children}: {title: string; children: ReactNode}) {
  const {roles} = useTheme();
  return (
    <View style={styles.example}>
      <Text style={[styles.title, {color: roles.text}]}>{title}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  example: {gap: 10, marginBottom: 24},
  title: {opacity: 0.7, fontFamily: fonts.regularFont, fontSize: 11, lineHeight: 14},
});
