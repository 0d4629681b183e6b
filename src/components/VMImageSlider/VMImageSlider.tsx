/*
 * Pages sideways through pictures and videos, with dots below that follow the scroll position. The
 * measured width of the container sets the size of the pages, the offsets of the list and the size
 * of the media, so these change together. Pressing a picture reports its index to the parent,
 * whereas pressing a video changes state kept here, which VideoPage receives as props. Videos are
 * tracked by position and pages by index.
 */
import {useLayoutEffect, useRef, useState} from 'react';
import {
  Dimensions,
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
  type ViewToken,
} from 'react-native';

import {PictureOverlay} from '@/components/PictureField/PictureOverlay';
import {VMImage} from '@/components/VMImage/VMImage';
import {ProductTestIDs} from '@/constants/enums';
import {Picture} from '@/platform/picture';
import {useTheme} from '@/theme/useTheme';
import {getImagePath} from '@/utils/images';
import {isVideoUrl} from '@/utils/isVideoUrl';

import {PageDots} from './PageDots';
import {VideoPage} from './VideoPage';

export interface GalleryItem {
  /**
   * Leads to a picture or a video; isVideoUrl tells which.
   */
  file: string;
  /** Unique within the gallery. */
  position: number;
}

interface VMImageSliderProps {
  images: GalleryItem[];
  /** Called with the page of the pressed picture. */
  onClick: (page: number) => void;
  /** A card has shown the first picture: its small version stands until the large one is loaded. */
  isFirstCached?: boolean;
}

const SIDE_MARGIN = 40;

/** A pager with the pictures and videos of a product. */
export function VMImageSlider({images, onClick, isFirstCached = false}: VMImageSliderProps) {
  const {colors, isDark} = useTheme();
  const container = useRef<View>(null);
  // A guess from the window width that serves until the container has been measured.
  const [pageWidth, setPageWidth] = useState(() => Dimensions.get('window').width - 50);
  const [activePage, setActivePage] = useState(0);
  // The position of the first video in view, or undefined while there is none.
  const [visibleVideo, setVisibleVideo] = useState<number>();
  // At most one video is open. While this is undefined, the videos are paused and outside
  // fullscreen.
  const [openedVideo, setOpenedVideo] = useState<{position: number; isPaused: boolean}>();

  // Measured before the first paint, so that the content below doesn't jump.
  useLayoutEffect(() => {
    // The method is missing on some platforms, hence the optional call. There onLayout below
    // delivers the width a little later.
    const width = container.current?.getBoundingClientRect?.().width;
    // Zero or no width keeps the guess, since pages without a width couldn't be scrolled.
    if (width) {
      setPageWidth(width);
    }
  }, []);

  // FlatList doesn't accept a new handler after mounting.
  const [trackVisibleVideo] = useState(() => ({viewableItems}: {viewableItems: ViewToken<GalleryItem>[]}) => {
    setVisibleVideo(viewableItems.find(({item}) => isVideoUrl(item.file))?.item.position);
  });

  const trackPage = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Rounding switches the dot halfway between two pages: with a width of 350, an offset of 170
    // is page 0 and 180 is page 1.
    const page = Math.round(nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width);
    // A width of 0 makes the quotient NaN or infinite, and pulling the list beyond its start can
    // give a negative page. Both leave the dot where it is.
    if (Number.isInteger(page) && page >= 0) {
      setActivePage(page);
    }
  };

  // The margins of a page and this width must add up to pageWidth, which getItemLayout and the
  // paging rely on. A pageWidth of 350 gives 270 by 200, and 270 + 2 * 40 is 350 again.
  const size = {width: pageWidth - 2 * SIDE_MARGIN, height: pageWidth - 150};

  // FlatList skips rendering when its props are equal, so extraData names the state that
  // renderItem reads. A pressed video goes to fullscreen and plays if it is the one in view;
  // otherwise it opens paused. The cached picture comes before VMImage and is positioned
  // absolutely, so the large version covers it once loaded without moving the layout.
  return (
    <View
      ref={container}
      style={[styles.container, isDark && [styles.darkContainer, {backgroundColor: colors.white}]]}
      onLayout={event => setPageWidth(event.nativeEvent.layout.width)}
    >
      <FlatList
        data={images}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        decelerationRate="normal"
        keyExtractor={({position}) => String(position)}
        getItemLayout={(_, index) => ({length: pageWidth, offset: pageWidth * index, index})}
        extraData={[pageWidth, visibleVideo, openedVideo]}
        scrollEventThrottle={32}
        onScroll={trackPage}
        onViewableItemsChanged={trackVisibleVideo}
        renderItem={({item: {file, position}, index}) => (
          <View style={[styles.page, size]}>
            {isVideoUrl(file) ? (
              <VideoPage
                file={file}
                size={size}
                isFullscreen={openedVideo?.position === position}
                isPaused={openedVideo?.position !== position || openedVideo.isPaused}
                onPress={() => setOpenedVideo({position, isPaused: position !== visibleVideo})}
                onFullscreenExit={() => setOpenedVideo(undefined)}
              />
            ) : (
              <>
                {isFirstCached && index === 0 && (
                  <View style={styles.cachedPicture}>
                    <Picture
                      source={{uri: getImagePath(file)}}
                      contentFit="contain"
                      priority="high"
                      accessibilityLabel=""
                      testID={ProductTestIDs.Image}
                      style={size}
                    />
                  </View>
                )}
                <VMImage
                  source={{uri: getImagePath(file, '600x600')}}
                  resizeMode="contain"
                  width={size.width}
                  imageSlider
                  touchable
                  testID={ProductTestIDs.Image}
                  accessibilityLabel={`Mareste imaginea ${index + 1} din ${images.length}`}
                  style={size}
                  onPress={() => onClick(index)}
                />
              </>
            )}
          </View>
        )}
      />
      <PageDots count={images.length} activePage={activePage} />
      <PictureOverlay />
    </View>
  );
}

/**
 * The cached picture ignores touches, which leaves them to the button of VMImage.
 */
const styles = StyleSheet.create({
  container: {flex: 1, minHeight: 200, marginBottom: 15},
  darkContainer: {borderRadius: 4, overflow: 'hidden'},
  cachedPicture: {position: 'absolute', pointerEvents: 'none'},
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: SIDE_MARGIN,
    marginTop: 10,
    marginBottom: 20,
  },
});
