/*
 * Keeps a loader mounted from the moment `active` turns true until its fade-out has ended.
 * `isShown` controls the mounting and the blocked keys, while `progress` runs between 0 and 1 and
 * `FADE_CURVE` turns it into the opacity: progress 0.5 gives 0.3.
 */
import {StatusBar} from 'expo-status-bar';
import {useEffect, useRef, useState} from 'react';
import {Animated, type ColorValue, Easing, Platform, StyleSheet, type View} from 'react-native';

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {useTheme} from '@/theme/useTheme';

import {useBlockedKeys} from './useBlockedKeys';

const FADE_DURATION = 400;
// Almost transparent for most of the fade, so that short loading times are hardly visible.
const FADE_CURVE = {
  inputRange: [0, 0.2, 0.3, 0.4, 0.6, 0.9, 1],
  outputRange: [0, 0.1, 0.1, 0.2, 0.4, 0.6, 1],
};

interface VMAnimatedLoaderProps {
  active: boolean;
  withOverlay?: boolean;
  instant?: boolean;
  /** Without `withOverlay`. */
  backgroundColor?: ColorValue;
}

/** Covers its parent with a loader and blocks all input. */
export function VMAnimatedLoader({active, withOverlay, instant, backgroundColor}: VMAnimatedLoaderProps) {
  const {isDark, roles} = useTheme();
  const [isShown, setIsShown] = useState(active);
  // An instant loader that mounts active starts at 1, because the effect runs after the first
  // render and would show it too late.
  const [progress] = useState(() => new Animated.Value(active && instant ? 1 : 0));

  const layer = useRef<View>(null);
  useBlockedKeys(layer, isShown);

  // Set while rendering, not in an effect, so that React renders again at once with the layer
  // mounted. `isShown` then stops the condition from repeating.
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
    // An interrupted fade-out doesn't unmount the layer.
    fade.start(({finished}) => {
      // `active` is the value this effect was started with, so only a completed fade to 0 unmounts
      // the layer.
      if (finished && !active) {
        setIsShown(false);
      }
    });
    return () => fade.stop();
  }, [active, instant, progress]);

  if (!isShown) {
    return null;
  }

  return (
    <Animated.View
      ref={layer}
      testID="animatedLoader"
      style={[
        styles.layer,
        {
          backgroundColor: withOverlay ? 'rgba(52, 52, 52, 0.6)' : (backgroundColor ?? roles.sheet),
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
