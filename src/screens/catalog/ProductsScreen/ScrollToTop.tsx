/*
 * Springs the button into view when isShown turns true and out again when it turns false, by scale
 * on iOS and by opacity elsewhere. The button stays mounted, so while hidden it must ignore
 * touches and screen readers.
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

/** The way back to the top, once the top is far. */
export function ScrollToTop({isShown, onPress}: ScrollToTopProps) {
  // Starts at 0, so a button shown from the start springs in too.
  const presence = useSharedValue(0);
  useEffect(() => {
    presence.set(withSpring(isShown ? 1 : 0));
  }, [isShown, presence]);
  const look = useAnimatedStyle(() =>
    isIOS ? {transform: [{scale: presence.get()}]} : {opacity: presence.get()},
  );

  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[styles.place, {pointerEvents: isShown ? 'auto' : 'none'}, look]}
    >
      <ScrollToTopButton onPress={onPress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({place: {position: 'absolute', right: SMALL_SIZE, bottom: 90, zIndex: 10}});
