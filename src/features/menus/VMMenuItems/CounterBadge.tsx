/*
 * Draws a row's count and springs it in, by scale on iOS and by opacity on other platforms.
 * Without a positive count it renders nothing.
 */
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';

import {fonts} from '@/theme/fonts';
import {isIOS} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** A badge that is animated when it first appears. */
export function CounterBadge({counter = 0}: {counter?: number}) {
  const {colors, roles} = useTheme();
  const level = useSharedValue(0);
  // The level stays at 0 until there is a count, so a number that arrives after mounting is still
  // animated. A later change from 2 to 3 springs from 1 to 1, which shows no movement.
  useEffect(() => {
    if (counter) {
      level.set(withSpring(1));
    }
  }, [counter, level]);
  const levelStyle = useAnimatedStyle(() =>
    isIOS ? {transform: [{scale: level.get()}]} : {opacity: level.get()},
  );

  return counter > 0 ? (
    <Animated.View style={[styles.badge, {backgroundColor: colors.secondaryColor}, levelStyle]}>
      <Text style={[styles.count, {color: roles.textOnButton}]}>{counter}</Text>
    </Animated.View>
  ) : null;
}

const styles = StyleSheet.create({
  badge: {
    width: 32,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 10,
    borderRadius: 5,
  },
  count: {fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 16},
});
