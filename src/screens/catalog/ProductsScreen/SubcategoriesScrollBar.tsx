/*
 * Draws a track with a thumb that mirrors the position of a horizontal scroll view; it can't be
 * dragged.
 */
import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {DEFAULT_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {thumbOffset, thumbWidth} from './scrollThumb';

interface SubcategoriesScrollBarProps {
  offset: SharedValue<number>;
  /**
   * Also taken as the length of the track, so it must leave out the margins.
   */
  visibleWidth: number;
  contentWidth: number;
}

export function SubcategoriesScrollBar({offset, visibleWidth, contentWidth}: SubcategoriesScrollBarProps) {
  const {colors, isDark, isKelda} = useTheme();
  // The width changes only with a render, the offset with each scroll event. With 360 visible of
  // 720, the thumb is 180 wide, and scrolling by 100 moves it by 50.
  const width = thumbWidth(visibleWidth, contentWidth);
  const offsetStyle = useAnimatedStyle(() => ({
    transform: [{translateX: thumbOffset(offset.get(), visibleWidth, contentWidth)}],
  }));

  return (
    <View style={[styles.track, {backgroundColor: isDark ? colors.backgroundOnPrimary : colors.lightGray}]}>
      <Animated.View
        style={[
          styles.thumb,
          {width, backgroundColor: isKelda ? colors.slate_400 : colors.primaryColor},
          offsetStyle,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: 4,
    marginTop: DEFAULT_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    overflow: 'hidden',
    borderRadius: 12,
  },
  thumb: {height: 4, borderRadius: 12},
});
