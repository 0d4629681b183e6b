/*
 * Gives cards their common look. The corners are static, while the background is read from the
 * theme at each render. The caller's `style` comes last and so wins over all of these.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {leafCorners} from '@/theme/leafCorners';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

/** Background, corners and shadow of the cards of the account area. */
export function CardFrame({children, style}: {children?: ReactNode; style?: StyleProp<ViewStyle>}) {
  const {roles} = useTheme();
  return (
    <View style={[styles.frame, sharedStyles.cardShadow, {backgroundColor: roles.surface}, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: leafCorners,
});
