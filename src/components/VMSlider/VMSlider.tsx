/*
 * Shows items in a horizontal list, with an optional header and optional progress dots. The caller
 * supplies the items' appearance through `render`, and the list mounts them as they come near the
 * visible part. With the indicator on, scroll events are turned into a dot number by
 * `findActiveDot`, stored in state and drawn by `ProgressDots`.
 */
import {type ReactElement, type Ref, useState} from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {touchArea} from '@/platform/touchArea';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {countDots, findActiveDot} from './activeDot';
import {ProgressDots} from './ProgressDots';

/** Space for shadows and focus rings, which the list would clip. */
const OVERFLOW = 4;

/** The narrowest items, to estimate how many are visible at first. */
const MIN_ITEM_WIDTH = 160;

/**
 * What `render` gets for one item. `itemDisabled` is the flag of the whole slider, so it has the
 * same value for each item.
 */
export interface SliderItemInfo<Item> {
  item: Item;
  index: number;
  itemDisabled: boolean;
}

interface VMSliderProps<Item> {
  /** The list, to scroll it to an item. */
  ref?: Ref<FlatList<Item>>;
  data: readonly Item[];
  render: (info: SliderItemInfo<Item>) => ReactElement | null;
  /**
   * Keys must be unique within `data`, or the list mixes up its rows.
   */
  keyExtractor: (item: Item, index: number) => string;
  /**
   * False removes the whole row, including the link; an empty title alone doesn't.
   */
  header?: boolean;
  title?: string;
  /** Text of a link at the right of the header. */
  cta?: string;
  onCtaPress?: () => void;
  /**
   * Also decides whether scrolling is listened to: without dots, no scroll event causes a render.
   */
  withProgressIndicator?: boolean;
  progressIndicatorStyle?: StyleProp<ViewStyle>;
  /**
   * Drops the horizontal padding only; the vertical space for shadows stays.
   */
  noPadding?: boolean;
  /** One or two items stay still, unless the screen is too narrow for them. */
  disableScrollOnMinItems?: boolean;
  itemDisabled?: boolean;
}

export function VMSlider<Item>({
  ref,
  data,
  render,
  keyExtractor,
  header = true,
  title = '',
  cta,
  onCtaPress,
  withProgressIndicator = false,
  progressIndicatorStyle,
  noPadding = false,
  disableScrollOnMinItems = true,
  itemDisabled = false,
}: VMSliderProps<Item>) {
  const {colors} = useTheme();
  // Used to estimate the first batch of items: a window 390 wide gives 390 / 160, rounded up to 3.
  const {width: windowWidth} = useWindowDimensions();
  const [activeDot, setActiveDot] = useState(0);
  // At most four, so with more items a dot stands for a part of the way and not for an item.
  const dots = countDots(data.length);

  // Content width minus visible width is the largest offset. With content 1200 wide, 400 visible
  // and an offset of 400, that is 400 of 800, or 0.5; with four dots, 0.5 * 3 = 1.5 is rounded
  // down to dot 1.
  const followScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    setActiveDot(
      findActiveDot(
        nativeEvent.contentOffset.x,
        nativeEvent.contentSize.width - nativeEvent.layoutMeasurement.width,
        dots,
      ),
    );

  // `extraData` is needed because the list doesn't render its rows again for a changed
  // `itemDisabled` while `data` stays the same.
  return (
    <View>
      {header && (
        <View style={styles.header}>
          <Text variant="title" accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {!!cta && (
            <Touchable {...touchArea(10)} onPress={() => onCtaPress?.()} style={styles.link}>
              <Text variant="label" style={{color: colors.callToAction}}>
                {cta}
              </Text>
              <VMIconFont name="arrow-right" size={16} color={colors.callToAction} />
            </Touchable>
          )}
        </View>
      )}
      <FlatList
        ref={ref}
        horizontal
        data={data}
        renderItem={({item, index}) => render({item, index, itemDisabled})}
        keyExtractor={keyExtractor}
        initialNumToRender={Math.ceil(windowWidth / MIN_ITEM_WIDTH)}
        // The items in view and those on the next swipe to either side.
        windowSize={3}
        extraData={itemDisabled}
        alwaysBounceHorizontal={!disableScrollOnMinItems || data.length > 2}
        showsHorizontalScrollIndicator={false}
        onScroll={withProgressIndicator ? followScroll : undefined}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.overflow, !noPadding && styles.content]}
        style={[styles.list, withProgressIndicator && styles.listAboveDots]}
      />
      {withProgressIndicator && (
        <ProgressDots count={dots} active={activeDot} style={progressIndicatorStyle} />
      )}
    </View>
  );
}

/**
 * The negative list margin cancels the padding of `overflow`, so the extra space doesn't move the
 * layout. Above the dots, the padding of 4 and the margin of 6 make a gap of 10.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: DEFAULT_SIZE,
    marginBottom: DEFAULT_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
  },
  title: {flexShrink: 1},
  link: {flexDirection: 'row', alignItems: 'center'},
  list: {marginVertical: -OVERFLOW},
  overflow: {paddingVertical: OVERFLOW},
  content: {paddingRight: 15, paddingLeft: 5},
  listAboveDots: {marginBottom: 10 - OVERFLOW},
});
