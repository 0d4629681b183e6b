import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {leafCorners} from '@/theme/leafCorners';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

/** The ground, corners and shadow that the cards of the account area share. */
export function CardFrame({children, style}: {children?: ReactNode; style?: StyleProp<ViewStyle>}) {
  const {surfaceColor} = useTheme();
  return (
    <View style={[styles.frame, sharedStyles.cardShadow, {backgroundColor: surfaceColor}, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: leafCorners,
});
