import {useEffect, useState, type ComponentType} from 'react';
import {Animated, Easing, Platform, StyleSheet, View} from 'react-native';

import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

type Step = [value: number, duration: number, easing?: (value: number) => number];

const EASE_OUT = Easing.out(Easing.quad);
const EASE_IN = Easing.in(Easing.quad);

const BADGE_SCALE: Step[] = [
  [0.9, 60],
  [1.1, 140, EASE_OUT],
  [1, 100, EASE_IN],
];
const ICON_SCALE: Step[] = [
  [0.94, 70],
  [1.08, 140, EASE_OUT],
  [1, 120, EASE_IN],
];
/** In degrees. */
const ICON_ROTATION: Step[] = [
  [-8, 70],
  [8, 120],
  [0, 90],
];

const play = (value: Animated.Value, steps: Step[]) =>
  Animated.sequence(
    steps.map(([toValue, duration, easing = Easing.inOut(Easing.quad)]) =>
      Animated.timing(value, {toValue, duration, easing, useNativeDriver: Platform.OS !== 'web'}),
    ),
  );

type BadgedTabIconProps = {
  icon: ComponentType<{fill?: string}>;
  count: number;
  focused: boolean;
};

/** A tab's icon with a badge. Both are animated when the count changes. */
export function BadgedTabIcon({icon: Icon, count, focused}: BadgedTabIconProps) {
  const {colors, roles} = useTheme();
  const [badgeScale] = useState(() => new Animated.Value(1));
  const [iconScale] = useState(() => new Animated.Value(1));
  const [iconRotation] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const motion = Animated.parallel([
      play(badgeScale, BADGE_SCALE),
      play(iconScale, ICON_SCALE),
      play(iconRotation, ICON_ROTATION),
    ]);
    motion.start();
    return () => motion.stop();
  }, [count, badgeScale, iconScale, iconRotation]);

  const rotate = iconRotation.interpolate({inputRange: [-8, 8], outputRange: ['-8deg', '8deg']});

  return (
    <View>
      <Animated.View style={{transform: [{scale: iconScale}, {rotate}]}}>
        <Icon fill={focused ? roles.activeTab : colors.textColor} />
      </Animated.View>
      {count > 0 && (
        <Animated.View
          style={[
            styles.badge,
            {backgroundColor: colors.primaryColor, borderColor: roles.surface},
            {transform: [{scale: badgeScale}]},
          ]}
        >
          <Text style={styles.count}>{count > 9 ? '9+' : count}</Text>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -7,
    right: -11,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: {color: 'white', fontFamily: fonts.boldFont, fontSize: 10, lineHeight: 13},
});
