/*
 * Swiping a toast towards its own edge calls `onHide`; a swipe the other way or one that is too
 * short leaves it in place.
 */
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {FadeInDown, FadeInUp, FadeOutDown, FadeOutUp} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import type {ToastFrameProps} from './ToastHost';

const SWIPE_DISTANCE = 20;

const MOTIONS = {
  top: {entering: FadeInUp, exiting: FadeOutUp, outwards: -1},
  bottom: {entering: FadeInDown, exiting: FadeOutDown, outwards: 1},
};

/** Lets a toast slide in from its edge of the screen, and a swipe send it back there. */
export function ToastMotion({position, isSwipeable, onHide, ...frame}: ToastFrameProps) {
  const {entering, exiting, outwards} = MOTIONS[position];
  const swipe = Gesture.Pan()
    .enabled(isSwipeable)
    .onEnd(({translationY}) => {
      // `outwards` makes a swipe to the edge positive: at the top, -30 * -1 = 30 passes 20, but 30
      // * -1 = -30 doesn't.
      if (translationY * outwards > SWIPE_DISTANCE) {
        scheduleOnRN(onHide);
      }
    });
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View entering={entering} exiting={exiting} {...frame} />
    </GestureDetector>
  );
}
