import {useEffect, useEffectEvent} from 'react';
import Animated from 'react-native-reanimated';
import Svg, {Circle} from 'react-native-svg';

import {useTheme} from '@/theme/useTheme';

import type {VectorAnimation} from './LottieAnimation';

const TURN_DURATION = 900;
const RADIUS = 20;
const LENGTH = 2 * Math.PI * RADIUS;

// A CSS animation runs on the UI thread: it doesn't stop while JavaScript is busy.
const turn = {
  animationName: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}},
  animationDuration: TURN_DURATION,
  animationTimingFunction: 'linear',
} as const;
const endlessTurn = {...turn, animationIterationCount: 'infinite'} as const;

/** The app's loader: an arc that rotates on a grey ring. */
export const LoaderAnimation: VectorAnimation = ({width, height, autoPlay, loop, onAnimationFinish}) => {
  const {colors, isDark} = useTheme();

  const finish = useEffectEvent(() => onAnimationFinish?.());
  useEffect(() => {
    if (autoPlay && !loop) {
      const end = setTimeout(() => finish(), TURN_DURATION);
      return () => clearTimeout(end);
    }
  }, [autoPlay, loop]);

  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel="Se incarca"
      testID="loader"
      style={[{width, height}, autoPlay && (loop ? endlessTurn : turn)]}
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
    </Animated.View>
  );
};
