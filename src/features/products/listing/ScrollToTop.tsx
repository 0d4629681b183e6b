/*
 * Keeps the button mounted at all times and animates it in or out when `isShown` changes. The
 * effect springs one shared value to 1 or 0, and the animated style turns that value into scale on
 * iOS and opacity elsewhere.
 */
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';

import {ScrollToTopButton} from '@/components/ScrollToTopButton/ScrollToTopButton';
import {isIOS, SMALL_SIZE} from '@/theme/scaling';

interface ScrollToTopProps {
  isShown: boolean;
  onPress: () => void;
}

/** The button that scrolls to the top of the list. */
export function ScrollToTop({isShown, onPress}: ScrollToTopProps) {
  const presence = useSharedValue(0);
  useEffect(() => {
    presence.set(withSpring(isShown ? 1 : 0));
  }, [isShown, presence]);
  const animatedStyle = useAnimatedStyle(() =>
    isIOS ? {transform: [{scale: presence.get()}]} : {opacity: presence.get()},
  );

  // While hidden the button is still mounted at the same place, so touches, screen readers and
  // keyboard focus are each switched off separately. Without `pointerEvents: 'none'` it would
  // catch taps meant for the list under it.
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[styles.container, {pointerEvents: isShown ? 'auto' : 'none'}, animatedStyle]}
    >
      <ScrollToTopButton focusable={isShown} onPress={onPress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: {position: 'absolute', right: SMALL_SIZE, bottom: 90, zIndex: 10},
});
