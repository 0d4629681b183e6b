/*
 * Draws a row of dots over the lower edge of a banner slider and colours the one of the active
 * page. It keeps no state: the slider passes the number of pages and the active one.
 */
import {StyleSheet, View} from 'react-native';

import {themeStyles} from '@/theme/palettes';
import {PlainView} from '@/theme/plainElements';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

export function BannerDots({count, activePage}: {count: number; activePage: number}) {
  const {colors} = useTheme();
  // Pages count from zero: with `count` 3 and `activePage` 1 the second dot is coloured. The row
  // is hidden from screen readers and, through `pointerEvents`, lets presses reach the banner
  // below.
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({length: count}, (_, page) => (
        <PlainView
          key={page}
          style={[styles.dot, page === activePage && {backgroundColor: colors.secondaryColor}]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The half-transparent background makes the dots visible on every picture.
  row: {
    position: 'absolute',
    bottom: SMALL_SIZE / 2,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
    paddingVertical: 5,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(68, 68, 68, 0.5)',
    pointerEvents: 'none',
  },
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: themeStyles.white},
});
