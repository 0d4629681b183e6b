import {StatusBar} from 'expo-status-bar';
import {useEffect, useRef, useState} from 'react';
import {Animated, type ColorValue, Easing, Platform, StyleSheet, type View} from 'react-native';

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {darkThemeStyles, themeStyles} from '@/theme/palettes';
import {useTheme} from '@/theme/useTheme';

import {useHeldKeys} from './useHeldKeys';

const FADE_DURATION = 400;
// Faint for most of the fade, so that a short wait hardly shows.
const FADE_CURVE = {
  inputRange: [0, 0.2, 0.3, 0.4, 0.6, 0.9, 1],
  outputRange: [0, 0.1, 0.1, 0.2, 0.4, 0.6, 1],
};

interface VMAnimatedLoaderProps {
  active: boolean;
  withOverlay?: boolean;
  instant?: boolean;
  /** Background when there is no overlay. */
  backgroundColor?: ColorValue;
}

/** A layer over a whole screen, or the whole app, that takes every tap while it shows. */
export function VMAnimatedLoader({active, withOverlay, instant, backgroundColor}: VMAnimatedLoaderProps) {
  const {isDark} = useTheme();
  const [isShown, setIsShown] = useState(active);
  const [progress] = useState(() => new Animated.Value(active && instant ? 1 : 0));

  const layer = useRef<View>(null);
  useHeldKeys(layer, isShown);

  if (active && !isShown) {
    setIsShown(true);
  }

  useEffect(() => {
    const fade = Animated.timing(progress, {
      toValue: active ? 1 : 0,
      duration: instant ? 0 : FADE_DURATION,
      easing: Easing.ease,
      useNativeDriver: Platform.OS !== 'web',
    });
    // A fade-out that a new wait interrupts leaves the layer in place.
    fade.start(({finished}) => {
      if (finished && !active) {
        setIsShown(false);
      }
    });
    return () => fade.stop();
  }, [active, instant, progress]);

  if (!isShown) {
    return null;
  }

  const ground = isDark ? darkThemeStyles.bgColor : themeStyles.white;
  return (
    <Animated.View
      ref={layer}
      testID="animatedLoader"
      style={[
        styles.layer,
        {
          backgroundColor: withOverlay ? 'rgba(52, 52, 52, 0.6)' : (backgroundColor ?? ground),
          opacity: progress.interpolate(FADE_CURVE),
        },
      ]}
    >
      <StatusBar style={isDark ? 'light' : 'dark'} />
      <LottieAnimation />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 9999, alignItems: 'center', justifyContent: 'center'},
});
