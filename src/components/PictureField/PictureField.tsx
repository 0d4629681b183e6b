import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {themeStyles} from '@/theme/palettes';
import {PlainView} from '@/theme/plainElements';
import {useTheme} from '@/theme/useTheme';

import {PictureOverlay} from './PictureOverlay';

/** The white background of a product or category picture, which dark mode rounds and dims. */
export function PictureField({children, style}: {children: ReactNode; style?: StyleProp<ViewStyle>}) {
  const {isDark} = useTheme();
  return (
    <PlainView style={[styles.field, isDark && styles.darkField, style]}>
      {children}
      <PictureOverlay />
    </PlainView>
  );
}

const styles = StyleSheet.create({
  field: {backgroundColor: themeStyles.white},
  darkField: {borderRadius: 4, overflow: 'hidden'},
});
