import {useEffect, type ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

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
const ICON_ROTATION: Step[] = [
  [-8, 70],
  [8, 120],
  [0, 90],
];

function play(value: SharedValue<number>, steps: Step[]) {
  value.set(
    withSequence(
      ...steps.map(([to, duration, easing]) => withTiming(to, easing ? {duration, easing} : {duration})),
    ),
  );
}

type BadgedTabIconProps = {
  icon: ComponentType<{fill?: string}>;
  count: number;
  focused: boolean;
};

/** A tab's icon with a badge. Both are animated when the count changes. */
export function BadgedTabIcon({icon: Icon, count, focused}: BadgedTabIconProps) {
  const {colors, roles} = useTheme();
  const badgeScale = useSharedValue(1);
  const iconScale = useSharedValue(1);
  const iconRotation = useSharedValue(0);

  useEffect(() => {
    play(badgeScale, BADGE_SCALE);
    play(iconScale, ICON_SCALE);
    play(iconRotation, ICON_ROTATION);
  }, [count, badgeScale, iconScale, iconRotation]);

  const iconStyle = useAnimatedStyle(() => ({
    transform: [{scale: iconScale.get()}, {rotate: `${iconRotation.get()}deg`}],
  }));
  const badgeStyle = useAnimatedStyle(() => ({transform: [{scale: badgeScale.get()}]}));

  return (
    <View>
      <Animated.View style={iconStyle}>
        <Icon fill={focused ? roles.activeTab : colors.textColor} />
      </Animated.View>
      {count > 0 && (
        <Animated.View
          style={[
            styles.badge,
            {backgroundColor: colors.primaryColor, borderColor: roles.surface},
            badgeStyle,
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
