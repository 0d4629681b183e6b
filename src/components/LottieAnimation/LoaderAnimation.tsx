/*
 * Draws a ring with a coloured arc and rotates both through a style from cssAnimation. With loop
 * the turn is endless; otherwise there is a single turn, and a timer of the same length reports
 * its end. Without autoPlay the loader stands still and reports nothing.
 */
import {useEffect, useEffectEvent} from 'react';
import Svg, {Circle} from 'react-native-svg';

import {cssAnimation, CssAnimatedView} from '@/platform/cssAnimation';
import {useTheme} from '@/theme/useTheme';

import type {VectorAnimation} from './LottieAnimation';

/**
 * In milliseconds. The animation and the timer share it, so that the finish is reported when the
 * turn ends.
 */
const TURN_DURATION = 900;
const RADIUS = 20;
/**
 * The circumference, about 125.7. The arc is a dash of 28 percent, about 35.2, and the gap after
 * it is a whole circumference, so no second dash appears.
 */
const LENGTH = 2 * Math.PI * RADIUS;

const turn = {
  from: {transform: [{rotate: '0deg'}]},
  to: {transform: [{rotate: '360deg'}]},
  duration: TURN_DURATION,
  easing: 'linear',
} as const;
const oneTurn = cssAnimation(turn);
const endlessTurn = cssAnimation({...turn, isEndless: true});

/** The app's loader: an arc that rotates on a grey ring. */
export const LoaderAnimation: VectorAnimation = ({width, height, autoPlay, loop, onAnimationFinish}) => {
  const {colors, isDark} = useTheme();

  // Calls the latest callback without being a dependency, so a new callback does not restart the
  // timer.
  const finish = useEffectEvent(() => onAnimationFinish?.());
  useEffect(() => {
    if (autoPlay && !loop) {
      const end = setTimeout(() => finish(), TURN_DURATION);
      return () => clearTimeout(end);
    }
  }, [autoPlay, loop]);

  return (
    <CssAnimatedView
      accessibilityRole="progressbar"
      accessibilityLabel="Se incarca"
      testID="loader"
      style={[{width, height}, autoPlay && (loop ? endlessTurn : oneTurn)]}
    >
      <Svg width="100%" height="100%" viewBox="0 0 50 50">
        <Circle
          cx={25}
          cy={25}
          r={RADIUS}
          fill="none"
          stroke={isDark ? colors.disabledGray : colors.lightGray}
          strokeOpacity={isDark ? 0.35 : 1}
          strokeWidth={4}
        />
        <Circle
          cx={25}
          cy={25}
          r={RADIUS}
          fill="none"
          stroke={colors.primaryColor}
          strokeWidth={4}
          strokeLinecap="round"
          strokeDasharray={[LENGTH * 0.28, LENGTH]}
        />
      </Svg>
    </CssAnimatedView>
  );
};
