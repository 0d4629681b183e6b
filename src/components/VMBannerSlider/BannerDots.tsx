/*
 * Draws a row of dots over the bottom of its parent, one for each page, with the active one in the
 * secondary colour.
 */
import {StyleSheet, View} from 'react-native';

import {themeStyles} from '@/theme/palettes';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

/**
 * `activePage` counts from 0; a value outside the range highlights no dot.
 */
export function BannerDots({count, activePage}: {count: number; activePage: number}) {
  const {colors} = useTheme();
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({length: count}, (_, page) => (
        <View
          key={page}
          style={[styles.dot, page === activePage && {backgroundColor: colors.secondaryColor, opacity: 1}]}
        />
      ))}
    </View>
  );
}

/**
 * The opacities multiply: an inactive dot shows at 0.5 * 0.7 = 0.35, the active one at 0.5.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: SMALL_SIZE,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
    opacity: 0.5,
    pointerEvents: 'none',
  },
  dot: {width: 6, height: 6, borderRadius: 3, opacity: 0.7, backgroundColor: themeStyles.white},
});
