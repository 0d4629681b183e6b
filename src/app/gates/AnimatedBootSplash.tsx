import {useEffect, useEffectEvent} from 'react';
import {Image, StyleSheet, useColorScheme} from 'react-native';

import {cssAnimation, CssAnimatedView} from '@/platform/cssAnimation';
import {isIOS} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

const LONGEST_DURATION = 2000; // ms
const LOGO_FADE_DURATION = 350;
const DURATION = 500;

/** The position of a spring that moves from 0 to 1, with a slight overshoot. */
function springAt(time: number): number {
  const [damping, frequency] = [11, 10.4]; // per second
  const angle = (frequency * time) / 1000;
  const swing = Math.cos(angle) + (damping / frequency) * Math.sin(angle);
  return 1 - Math.exp((-damping * time) / 1000) * swing;
}

const logoGrowth = cssAnimation({
  from: {opacity: 1, transform: [{scale: 0}]},
  // CSS has no spring easing, so the keyframes are samples of one.
  steps: Object.fromEntries(
    [10, 20, 30, 40, 50, 60, 70, 80, 90].map(percent => [
      `${percent}%`,
      {transform: [{scale: 2 * springAt((LOGO_FADE_DURATION * percent) / 100)}]},
    ]),
  ),
  to: {opacity: 0, transform: [{scale: 2}]},
  duration: LOGO_FADE_DURATION,
  easing: 'linear',
  keepsEnd: true,
});
const fade = cssAnimation({
  from: {opacity: 1},
  steps: {'70%': {opacity: 1}},
  to: {opacity: 0},
  duration: DURATION,
  easing: 'ease-out',
  keepsEnd: true,
});

const logos = {
  velmar: {source: require('../../../assets/bootsplash/logo.png'), size: {width: 180, height: 49}},
  kelda: {source: require('../../../assets/kelda/bootsplash/logo.png'), size: {width: 190, height: 119}},
};

/**
 * Takes over from the system's boot splash and uncovers the first screen. CSS animates it, because JavaScript is busy
 * rendering that screen. `onAnimationEnd` is called twice, for a caller that couldn't use the first call, so a second
 * one must do no harm.
 */
export function AnimatedBootSplash({onAnimationEnd}: {onAnimationEnd: () => void}) {
  const {isKelda} = useTheme();
  // Matches the system's splash, which follows the system's colour scheme and not the app's setting.
  const isDark = useColorScheme() === 'dark';

  const end = useEffectEvent(() => onAnimationEnd());
  useEffect(() => {
    setTimeout(() => end(), DURATION);
    setTimeout(() => end(), LONGEST_DURATION);
  }, []);

  const {source, size} = isKelda ? logos.kelda : logos.velmar;
  const backgroundColor = isIOS ? (isDark ? 'black' : 'white') : isDark ? '#282828' : '#f6f6f6';
  return (
    <CssAnimatedView style={[styles.screen, {backgroundColor}, fade]}>
      <CssAnimatedView style={logoGrowth}>
        <Image source={source} style={size} />
      </CssAnimatedView>
    </CssAnimatedView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center'},
});
