import {useEffect, useEffectEvent, useState} from 'react';
import {Animated, Platform, StyleSheet, useColorScheme} from 'react-native';

import {isIOS} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

const LONGEST_DURATION = 2000; // ms
const LOGO_FADE_DURATION = 350;
const FADE_DURATION = 150;

const useNativeDriver = Platform.OS !== 'web';

const logos = {
  velmar: {source: require('../../../assets/bootsplash/logo.png'), size: {width: 180, height: 49}},
  kelda: {source: require('../../../assets/kelda/bootsplash/logo.png'), size: {width: 190, height: 119}},
};

/**
 * Takes over from the system's boot splash and uncovers the first screen. It reports its end twice: after the
 * fade, and by a timer that also ends a fade that was interrupted.
 */
export function AnimatedBootSplash({onAnimationEnd}: {onAnimationEnd: () => void}) {
  const {isKelda} = useTheme();
  // Matches the system's splash, which follows the system's colour scheme and not the app's setting.
  const isDark = useColorScheme() === 'dark';
  const [opacity] = useState(() => new Animated.Value(1));
  const [logoOpacity] = useState(() => new Animated.Value(1));
  const [logoScale] = useState(() => new Animated.Value(0));

  const end = useEffectEvent(() => onAnimationEnd());
  useEffect(() => {
    setTimeout(() => end(), LONGEST_DURATION);
    Animated.spring(logoScale, {toValue: 2, useNativeDriver}).start();
    Animated.timing(logoOpacity, {toValue: 0, duration: LOGO_FADE_DURATION, useNativeDriver}).start();
    Animated.timing(opacity, {
      toValue: 0,
      delay: LOGO_FADE_DURATION,
      duration: FADE_DURATION,
      useNativeDriver,
    }).start(({finished}) => finished && end());
  }, [logoOpacity, logoScale, opacity]);

  const {source, size} = isKelda ? logos.kelda : logos.velmar;
  const backgroundColor = isIOS ? (isDark ? 'black' : 'white') : isDark ? '#282828' : '#f6f6f6';
  return (
    <Animated.View style={[styles.screen, {backgroundColor, opacity}]}>
      <Animated.Image
        source={source}
        style={[size, {opacity: logoOpacity, transform: [{scale: logoScale}]}]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center'},
});
