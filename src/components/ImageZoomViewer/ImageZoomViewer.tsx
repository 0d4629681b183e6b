/*
 * Shows a modal with a horizontal pager of pictures and videos. The caller's page opens the modal
 * and sets where it starts; from then on the pager keeps its own page, taken from the scroll
 * offset, which drives the dots, tells pictures whether they are shown and remounts videos.
 * Pictures report their zoom back, and the pager stops scrolling while one is enlarged, so that
 * drags move the picture. Closing is up to the caller's onClose.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AppModal} from '@/components/AppModal/AppModal';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useTheme} from '@/theme/useTheme';
import type {ImageViewerItem} from '@/utils/images';
import {isVideoUrl} from '@/utils/isVideoUrl';

import {ViewerVideo} from './ViewerVideo';
import {ZoomablePicture} from './ZoomablePicture';

interface ImageZoomViewerProps {
  images: readonly ImageViewerItem[];
  /** The initial page; undefined closes the viewer. */
  page: number | undefined;
  onClose: () => void;
}

/** Pictures and videos over the whole screen, one to a page. Pictures can be enlarged with two fingers or a double tap. */
export function ImageZoomViewer({images, page, onClose}: ImageZoomViewerProps) {
  // Pages is mounted only while there is a page, so its state starts afresh from that page at each
  // opening.
  return (
    <AppModal
      transparent
      aria-label="Galerie foto"
      visible={page !== undefined}
      animationType="fade"
      onRequestClose={onClose}
    >
      {page !== undefined && <Pages images={images} firstPage={page} onClose={onClose} />}
    </AppModal>
  );
}

interface PagesProps extends Omit<ImageZoomViewerProps, 'page'> {
  firstPage: number;
}

function Pages({images, firstPage, onClose}: PagesProps) {
  const {colors, roles} = useTheme();
  const {width, height} = useWindowDimensions();
  const {top, bottom} = useSafeAreaInsets();
  // firstPage only seeds this state. Another value passed while the viewer is open does not move
  // the pager.
  const [page, setPage] = useState(firstPage);
  const [isZoomed, setIsZoomed] = useState(false);
  // Used to jump to the current page once the content has a size: page 2 at a width of 400 lies at
  // x 800. A new window width changes the content size too, and the jump then realigns the page.
  const pager = useRef<ScrollView>(null);

  // Rounding changes the page at the halfway point: at a width of 400, an offset of 590 gives page
  // 1 and 610 gives page 2. The key of a video flips as its page comes or goes, which mounts it
  // anew.
  return (
    // A modal is a separate window, outside of the app's gesture root.
    <GestureHandlerRootView style={[styles.backdrop, {backgroundColor: roles.sheet}]}>
      {/* No FlatList: Safari snaps to another page when further ones are drawn before the first. */}
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
        // A modal focuses what comes first. That would otherwise be a button of a video, which would scroll into view.
        tabIndex={0}
        scrollEventThrottle={32}
        onContentSizeChange={() => pager.current?.scrollTo({x: page * width, animated: false})}
        onScroll={({nativeEvent}) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {images.map(({url}, index) => (
          <View key={`${index}/${url}`} style={[styles.page, {width, height}]}>
            {isVideoUrl(url) ? (
              <ViewerVideo key={String(index === page)} address={url} size={width} />
            ) : (
              <ZoomablePicture
                address={url}
                label={`Imaginea ${index + 1} din ${images.length}`}
                isShown={index === page}
                onZoom={setIsZoomed}
                onSwipeDown={onClose}
              />
            )}
          </View>
        ))}
      </ScrollView>
      <Touchable
        label="Inchide"
        testID="ImageViewer/Close"
        style={[styles.close, {top: top + 5}]}
        onPress={onClose}
      >
        <VMIconFont name="close" size={15} color={roles.text} />
      </Touchable>
      {images.length > 1 && (
        <View style={[styles.dots, {bottom: bottom + 30}]}>
          {images.map(({url}, index) => (
            <View
              key={`${index}/${url}`}
              style={[styles.dot, {backgroundColor: colors.primaryColor}, index !== page && styles.otherDot]}
            />
          ))}
        </View>
      )}
    </GestureHandlerRootView>
  );
}

/**
 * The dots ignore touches, so gestures that start on them still reach the page below.
 */
const styles = StyleSheet.create({
  backdrop: {flex: 1},
  page: {alignItems: 'center', justifyContent: 'center'},
  close: {
    position: 'absolute',
    right: 10,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dots: {
    position: 'absolute',
    left: 20,
    right: 20,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: {width: 7, height: 7, borderRadius: 3.5},
  otherDot: {opacity: 0.5},
});
