import {useBottomSheet, type BottomSheetHandleProps} from '@gorhom/bottom-sheet';
import {Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {t} from '@/i18n';
import {useTheme} from '@/theme/useTheme';

type SheetCloseLineProps = Partial<BottomSheetHandleProps> & {style?: StyleProp<ViewStyle>};

/** The drag handle at the top of a sheet. */
export function SheetCloseLine({style}: SheetCloseLineProps) {
  const {roles} = useTheme();
  const {close} = useBottomSheet();
  return (
    <View
      // Screen readers can't drag it, so for them it is a button. Browsers have Escape.
      {...(Platform.OS !== 'web' && {
        accessible: true,
        accessibilityRole: 'button',
        accessibilityLabel: t('misc:close'),
        onAccessibilityTap: () => close(),
      })}
      style={[styles.strip, style]}
    >
      <View style={[styles.line, {backgroundColor: roles.sheetHandle}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {alignItems: 'center', paddingVertical: 10, borderTopLeftRadius: 20, borderTopRightRadius: 20},
  line: {width: 60, height: 4, borderRadius: 2},
});
