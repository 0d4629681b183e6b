import type {ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import type {CssAnimation} from './types';

/** Draws the styles of `cssAnimation`, and CSS transitions. They go on while JavaScript is busy. */
export const CssAnimatedView = Animated.View;

export const cssAnimation = ({
  from,
  steps,
  to,
  duration,
  easing,
  isEndless = false,
  keepsEnd = false,
}: CssAnimation) =>
  ({
    animationName: {from, ...steps, to},
    animationDuration: duration,
    animationTimingFunction: easing,
    animationIterationCount: isEndless ? 'infinite' : 1,
    animationFillMode: keepsEnd ? 'forwards' : 'none',
  }) as ViewStyle;
