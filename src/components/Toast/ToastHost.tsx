import {useEffect, useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {subscribeToToasts, type ToastKind, type ToastOptions} from './toast';

const DEFAULT_TOP_OFFSET = 60;
const DEFAULT_VISIBILITY_TIME = 4000;
const SWIPE_DISTANCE = -20;

const BORDER_COLORS: Record<ToastKind, string> = {
  success: themeStyles.resealedGreen,
  error: themeStyles.primaryColor,
  info: themeStyles.blue,
};

/** Shows the toasts. Mounted once, above all screens. */
export function ToastHost() {
  const {colors, roles} = useTheme();
  const [current, setCurrent] = useState<ToastOptions>();
  const hide = () => setCurrent(undefined);

  useEffect(() => subscribeToToasts(setCurrent), []);

  useEffect(() => {
    if (!current || current.autoHide === false) {
      return undefined;
    }
    const timer = setTimeout(() => setCurrent(undefined), current.visibilityTime ?? DEFAULT_VISIBILITY_TIME);
    return () => clearTimeout(timer);
  }, [current]);

  if (!current) {
    return null;
  }
  const swipe = Gesture.Pan()
    .enabled(current.swipeable !== false)
    .onEnd(({translationY}) => {
      if (translationY < SWIPE_DISTANCE) {
        scheduleOnRN(hide);
      }
    });
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        entering={FadeInUp}
        exiting={FadeOutUp}
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        style={[styles.container, {top: current.topOffset ?? DEFAULT_TOP_OFFSET}]}
      >
        <Pressable
          onPress={current.onPress}
          style={[
            styles.card,
            current.type === 'success' && styles.successCard,
            {
              borderLeftColor: BORDER_COLORS[current.type],
              backgroundColor: roles.bar,
            },
          ]}
        >
          <Text style={[styles.title, {color: colors.textColor}]}>{current.text1}</Text>
          {current.text2 && (
            <Text numberOfLines={2} style={[styles.text, {color: colors.textColor}]}>
              {current.text2}
            </Text>
          )}
        </Pressable>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 10000,
    alignItems: 'center',
    paddingHorizontal: 20,
  },
  card: {
    width: '100%',
    maxWidth: 400,
    minHeight: 60,
    borderLeftWidth: 5,
    borderRadius: 6,
    paddingHorizontal: 15,
    paddingVertical: 10,
    justifyContent: 'center',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  successCard: {height: 80},
  title: {fontFamily: fonts.mediumBoldFont, fontSize: 14},
  text: {fontFamily: fonts.regularFont, fontSize: 12, marginTop: 2},
});
