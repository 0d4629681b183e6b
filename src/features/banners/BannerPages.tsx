/*
 * Lays banners out as pages exactly as wide as the container and reports which page is in view.
 * The measured width is state, because the page size, the item layout and the scroll offset all
 * derive from it. The current page is a ref: scrolling updates it without a render, and a change
 * of width reads it to scroll back to the same banner.
 */
import {type ReactElement, useEffect, useEffectEvent, useRef, useState} from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import {BANNER_RATIO, getBannerHeightBasedOnContainerWidth} from './bannerSize';

interface BannerPagesProps<Banner> {
  banners: readonly Banner[];
  renderBanner: (banner: Banner, position: number, size: {width: number; height: number}) => ReactElement;
  onPageChange?: (page: number) => void;
  testID?: string;
}

/** A horizontal pager of full-width banners. */
export function BannerPages<Banner>({banners, renderBanner, onPageChange, testID}: BannerPagesProps<Banner>) {
  const {width: windowWidth} = useWindowDimensions();
  // The window's width serves until onLayout has measured the container.
  const [width, setWidth] = useState(windowWidth);
  const list = useRef<FlatList<Banner>>(null);
  const page = useRef(0);

  // Keeps the current page when the device is rotated.
  const keepPage = useEffectEvent(() => {
    // Page 0 starts at offset 0 whatever the width. Page 2 moves from 720 to 1600 when the width
    // goes from 360 to 800.
    if (page.current > 0) {
      list.current?.scrollToOffset({offset: page.current * width, animated: false});
    }
  });
  useEffect(() => keepPage(), [width]);

  const followPage = ({
    nativeEvent: {contentOffset, layoutMeasurement},
  }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The page changes halfway: at a width of 360, offset 500 gives 1.39 and so page 1, offset 560
    // gives 1.56 and so page 2.
    const nearest = Math.round(contentOffset.x / layoutMeasurement.width);
    // Scroll events repeat, so an unchanged page isn't reported again. A width of 0 gives NaN or
    // Infinity, which the range check drops.
    if (nearest !== page.current && nearest >= 0 && nearest < banners.length) {
      page.current = nearest;
      onPageChange?.(nearest);
    }
  };

  const size = {width, height: getBannerHeightBasedOnContainerWidth(width)};

  // The fixed item layout lets the list scroll to pages not rendered yet. The width is passed as
  // extraData because the banners themselves don't change on rotation, and the list would
  // otherwise keep pages of the old size.
  return (
    <View style={styles.frame} onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <FlatList
        ref={list}
        testID={testID}
        data={banners}
        horizontal
        pagingEnabled
        bounces={false}
        decelerationRate="normal"
        showsHorizontalScrollIndicator={false}
        initialNumToRender={2}
        windowSize={5}
        keyExtractor={(_, position) => String(position)}
        getItemLayout={(_, index) => ({length: width, offset: width * index, index})}
        extraData={width}
        onScroll={followPage}
        scrollEventThrottle={32}
        renderItem={({item, index}) => renderBanner(item, index, size)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The aspect ratio gives the height before the first layout, so that the content below doesn't jump.
  frame: {width: '100%', aspectRatio: BANNER_RATIO},
});
