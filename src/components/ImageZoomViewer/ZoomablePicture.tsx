/*
 * Lets a picture be pinched, dragged and enlarged by a double tap. The gestures write scale and
 * offset to shared values that the animated style reads, while React state holds only whether the
 * picture is zoomed. Pinch and drag remember their starting point, add their movement to it and
 * end in settle, which limits the result and reports the zoom. On an unzoomed picture, a long
 * enough drag down closes the viewer instead.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {VMImage} from '@/components/VMImage/VMImage';

const DOUBLE_TAP_SCALE = 2.5;
const LARGEST_SCALE = 5;
/** Distance of a swipe down that closes the viewer. */
const CLOSING_SWIPE = 90;

interface ZoomablePictureProps {
  address: string;
  label: string;
  /** False while another page is shown, which resets the zoom. */
  isShown: boolean;
  onZoom: (isZoomed: boolean) => void;
  onSwipeDown: () => void;
}

export function ZoomablePicture({address, label, isShown, onZoom, onSwipeDown}: ZoomablePictureProps) {
  const {width, height} = useWindowDimensions();
  const [isZoomed, setIsZoomed] = useState(false);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({scale: 1, x: 0, y: 0});

  // Sets React state, so the settle worklet has to schedule it on the React Native runtime instead
  // of calling it directly.
  const reportZoom = (zoomed: boolean) => {
    setIsZoomed(zoomed);
    onZoom(zoomed);
  };

  const settle = (wanted: {scale: number; x: number; y: number}) => {
    'worklet';
    const settled = Math.min(Math.max(wanted.scale, 1), LARGEST_SCALE);
    // An enlarged picture overhangs each side by half of its extra size: a width of 400 at scale
    // 2.5 allows offsets from -300 to 300. At scale 1 the limit is 0, which centres the picture
    // again.
    const maxX = (width * (settled - 1)) / 2;
    const maxY = (height * (settled - 1)) / 2;
    scale.set(withTiming(settled));
    x.set(withTiming(Math.min(Math.max(wanted.x, -maxX), maxX)));
    y.set(withTiming(Math.min(Math.max(wanted.y, -maxY), maxY)));
    scheduleOnRN(reportZoom, settled > 1);
  };

  useEffect(() => {
    if (!isShown) {
      scale.set(1);
      x.set(0);
      y.set(0);
    }
  }, [isShown, scale, x, y]);

  // Gesture events count from the start of the gesture, so a second pinch has to build on the
  // scale that the first one left.
  const rememberStart = () => {
    'worklet';
    start.set({scale: scale.get(), x: x.get(), y: y.get()});
  };

  const pinch = Gesture.Pinch()
    .onStart(rememberStart)
    .onUpdate(event => scale.set(start.get().scale * event.scale))
    .onEnd(() => settle({scale: scale.get(), x: x.get(), y: y.get()}));

  const drag = Gesture.Pan()
    .onStart(rememberStart)
    .onUpdate(({translationX, translationY}) => {
      x.set(isZoomed ? start.get().x + translationX : 0);
      // An unzoomed picture follows the finger down only; upward movement gives 0.
      y.set(isZoomed ? start.get().y + translationY : Math.max(translationY, 0));
    })
    .onEnd(({translationY}) => {
      if (!isZoomed && translationY > CLOSING_SWIPE) {
        scheduleOnRN(onSwipeDown);
      } else {
        settle({scale: scale.get(), x: x.get(), y: y.get()});
      }
    });
  if (!isZoomed) {
    // Horizontal swipes change the page, which the list handles.
    drag.activeOffsetY(15).failOffsetX([-15, 15]);
  }

  // The offset keeps the tapped point under the finger: a tap at x 100 in a width of 400 gives
  // (200 - 100) * 1.5 = 150.
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(tap =>
      settle(
        scale.get() > 1
          ? {scale: 1, x: 0, y: 0}
          : {
              scale: DOUBLE_TAP_SCALE,
              x: (width / 2 - tap.x) * (DOUBLE_TAP_SCALE - 1),
              y: (height / 2 - tap.y) * (DOUBLE_TAP_SCALE - 1),
            },
      ),
    );

  // The offsets come before the scale, so they are in screen units and are not multiplied by it.
  const position = useAnimatedStyle(() => ({
    transform: [{translateX: x.get()}, {translateY: y.get()}, {scale: scale.get()}],
  }));

  return (
    <GestureDetector
      gesture={Gesture.Simultaneous(pinch, drag, doubleTap)}
      touchAction={isZoomed ? 'none' : 'pan-x'}
    >
      <Animated.View style={[styles.picture, position]}>
        <VMImage
          source={{uri: address}}
          resizeMode="contain"
          accessibilityLabel={label}
          testID="ImageViewer/Picture"
          style={styles.picture}
        />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({picture: {width: '100%', height: '100%'}});
