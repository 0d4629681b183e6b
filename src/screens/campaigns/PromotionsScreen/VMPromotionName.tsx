/*
 * Renders a section heading whose size shrinks with its depth and whose colour follows the
 * background.
 */
import {StyleSheet} from 'react-native';

import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface VMPromotionNameProps {
  name: string;
  /** How far below the shown category. */
  level?: number;
  isOnDark: boolean;
}

/** The title of a campaign's section. */
export function VMPromotionName({name, level = 0, isOnDark}: VMPromotionNameProps) {
  const {colors} = useTheme();
  // Level 0 gives 20, level 1 gives 18 and level 2 gives 16. From level 4 on it stays at 12, so
  // that deep titles remain readable.
  const fontSize = Math.max(18 - (level - 1) * 2, 12);
  return (
    <Text role="heading" style={[styles.title, {fontSize, color: isOnDark ? colors.white : colors.darkGray}]}>
      {name}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: DEFAULT_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
    fontFamily: fonts.boldFont,
    lineHeight: 24,
  },
});
