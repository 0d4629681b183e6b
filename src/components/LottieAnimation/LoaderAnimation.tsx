import {useEffect, useState} from 'react';
import {Animated, Easing, Platform} from 'react-native';
import Svg, {Circle} from 'react-native-svg';

import {useTheme} from '@/theme/useTheme';

import type {VectorAnimation} from './LottieAnimation';

const TURN_DURATION = 900;
const RADIUS = 20;
const LENGTH = 2 * Math.PI * RADIUS;

/** The app's loader: a short arc that runs around a quiet ring. */
export const LoaderAnimation: VectorAnimation = ({width, height, autoPlay, loop, onAnimationFinish}) => {
  const {colors, isDark} = useTheme();
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!autoPlay) {
      return;
    }
    turn.setValue(0);
    const once = Animated.timing(turn, {
      toValue: 1,
      duration: TURN_DURATION,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    const playing = loop ? Animated.loop(once) : once;
    playing.start(({finished}) => finished && onAnimationFinish?.());
    return () => playing.stop();
  }, [autoPlay, loop, onAnimationFinish, turn]);

  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '360deg']});

  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel="loader"
      testID="loader"
      style={{width, height, transform: [{rotate}]}}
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
