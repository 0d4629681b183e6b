import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import type {ToastFrameProps} from './ToastHost';

const SWIPE_DISTANCE = -20;

/** Lets a toast drop in, and a swipe send it away. */
export function ToastMotion({isSwipeable, onHide, ...frame}: ToastFrameProps) {
  const swipe = Gesture.Pan()
    .enabled(isSwipeable)
    .onEnd(({translationY}) => {
      if (translationY < SWIPE_DISTANCE) {
        scheduleOnRN(onHide);
      }
    });
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View entering={FadeInUp} exiting={FadeOutUp} {...frame} />
    </GestureDetector>
  );
}
