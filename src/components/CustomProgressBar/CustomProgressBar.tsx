/*
 * Draws a track whose filled part follows an animated value between 0 and 1. Each change of
 * `progress` starts a slide of half a second from wherever the bar stands, while screen readers
 * get the new percentage at once.
 */
import {useEffect, useState} from 'react';
import {Animated, type ColorValue, StyleSheet, View} from 'react-native';

interface CustomProgressBarProps {
  /** What a screen reader says that is progressing. */
  label: string;
  /** From 0 to 1. */
  progress: number;
  height?: number;
  borderRadius?: number;
  backgroundColor?: ColorValue;
  progressColor?: ColorValue;
}

/** A thin progress bar that animates to each new value, at first from zero. */
export function CustomProgressBar({
  label,
  progress,
  height = 4,
  borderRadius = 0,
  backgroundColor = '#ffffff',
  progressColor = '#000000',
}: CustomProgressBarProps) {
  // Kept in state so that each render uses the same value; a new one would put the bar back to
  // zero.
  const [filled] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver can't animate `width`, so this runs in JavaScript.
    const slide = Animated.timing(filled, {toValue: progress, duration: 500, useNativeDriver: false});
    slide.start();
    // Stops the old slide before the next one starts, and on unmounting.
    return () => slide.stop();
  }, [filled, progress]);

  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      style={[styles.track, {height, borderRadius, backgroundColor}]}
    >
      <Animated.View
        style={[
          styles.filled,
          {
            backgroundColor: progressColor,
            width: filled.interpolate({inputRange: [0, 1], outputRange: ['0%', '100%']}),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {width: '100%', overflow: 'hidden'},
  filled: {height: '100%'},
});
