import {useBottomSheet, type BottomSheetHandleProps} from '@gorhom/bottom-sheet';
import {Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {t} from '@/i18n';
import {useTheme} from '@/theme/useTheme';

type SheetCloseLineProps = Partial<BottomSheetHandleProps> & {style?: StyleProp<ViewStyle>};

/** The short grey line at the top of a sheet, by which it is pulled down. */
export function SheetCloseLine({style}: SheetCloseLineProps) {
  const {isDark, lightColors} = useTheme();
  const {close} = useBottomSheet();
  return (
    <View
      // Who can't see the line can't pull it either: a phone's screen reader offers it as a button.
      accessible={Platform.OS !== 'web'}
      accessibilityRole={Platform.OS === 'web' ? undefined : 'button'}
      accessibilityLabel={t('misc:close')}
      onAccessibilityTap={() => close()}
      style={[styles.strip, style]}
    >
      <View style={[styles.line, {backgroundColor: isDark ? '#575757' : lightColors.divider}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {alignItems: 'center', paddingVertical: 10, borderTopLeftRadius: 20, borderTopRightRadius: 20},
  line: {width: 60, height: 4, borderRadius: 2},
});
