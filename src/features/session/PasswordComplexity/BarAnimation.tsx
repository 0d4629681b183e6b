import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

const animation = {duration: 500, easing: Easing.inOut(Easing.ease)};

interface BarAnimationProps {
  backgroundColor: string;
  /** Width of the filled bar. */
  width: number;
  /** Fills the bar; false empties it. */
  startAnimation: boolean;
}

/** One segment of the password meter, animated when it is filled or emptied. */
export function BarAnimation({backgroundColor, width, startAnimation}: BarAnimationProps) {
  const shownWidth = useSharedValue(0);
  useEffect(() => {
    shownWidth.set(withTiming(startAnimation ? width : 0, animation));
  }, [shownWidth, startAnimation, width]);
  const widthStyle = useAnimatedStyle(() => ({width: shownWidth.get()}));
  return <Animated.View style={[barStyles.bar, {backgroundColor}, widthStyle]} />;
}

export const barStyles = StyleSheet.create({
  bar: {height: 4, marginRight: 13, borderRadius: 5},
});
