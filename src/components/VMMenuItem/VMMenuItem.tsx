/*
 * Draws a pressable row with a title on the left and an arrow on the right. What a press does is
 * up to the parent.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface VMMenuItemProps {
  title?: string;
  onPress?: () => void;
  /**
   * Applied after the styles of the row, so it can override them, the height included.
   */
  style?: StyleProp<ViewStyle>;
}

/** A row that opens another screen. It looks the same in dark mode. */
export function VMMenuItem({title, onPress, style}: VMMenuItemProps) {
  return (
    <Touchable onPress={() => onPress?.()} style={[styles.row, style]}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <VMIconFont name="arrow-right" size={18} color={themeStyles.callToAction} />
    </Touchable>
  );
}

/**
 * The colours come from a fixed palette and not from useTheme. The title may shrink, so a long one
 * is cut to a single line instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: DEFAULT_SIZE,
    backgroundColor: themeStyles.white,
    ...leafCorners,
  },
  title: {flexShrink: 1, color: themeStyles.callToAction, fontFamily: fonts.regularFont, fontSize: 14},
});
