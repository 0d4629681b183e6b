import {Pressable, StyleSheet} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {ToastKind, ToastOptions} from './toast';

const DEFAULT_TOP_OFFSET = 60;
const SWIPE_DISTANCE = -20;

const BORDER_COLORS: Record<ToastKind, string> = {
  success: themeStyles.resealedGreen,
  error: themeStyles.primaryColor,
  info: themeStyles.blue,
};

/** A notice at the top of the screen, which a swipe sends away. */
export function ToastCard({toast, onHide}: {toast: ToastOptions; onHide: () => void}) {
  const {colors, roles} = useTheme();
  const swipe = Gesture.Pan()
    .enabled(toast.swipeable !== false)
    .onEnd(({translationY}) => {
      if (translationY < SWIPE_DISTANCE) {
        scheduleOnRN(onHide);
      }
    });
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        entering={FadeInUp}
        exiting={FadeOutUp}
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        style={[styles.container, {top: toast.topOffset ?? DEFAULT_TOP_OFFSET}]}
      >
        <Pressable
          onPress={toast.onPress}
          style={[
            styles.card,
            toast.type === 'success' && styles.successCard,
            {
              borderLeftColor: BORDER_COLORS[toast.type],
              backgroundColor: roles.bar,
            },
          ]}
        >
          <Text style={[styles.title, {color: colors.textColor}]}>{toast.text1}</Text>
          {toast.text2 && (
            <Text numberOfLines={2} style={[styles.text, {color: colors.textColor}]}>
              {toast.text2}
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
