/*
 * Shows a tab's icon, coloured by focus, with a count badge that exists only above zero. The count
 * is also the key of the outer view, so a new count remounts icon and badge and replays their
 * animations, while a change of focus only recolours the icon.
 */
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';

import {cssAnimation, CssAnimatedView} from '@/platform/cssAnimation';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

const scaled = (scale: number) => ({transform: [{scale}]});
const turned = (degrees: number) => ({transform: [{rotate: `${degrees}deg`}]});

const badgePulse = cssAnimation({
  from: scaled(1),
  steps: {'20%': scaled(0.9), '67%': scaled(1.1)},
  to: scaled(1),
  duration: 300,
  easing: 'ease-in-out',
});
const iconPulse = cssAnimation({
  from: scaled(1),
  steps: {'21%': scaled(0.94), '64%': scaled(1.08)},
  to: scaled(1),
  duration: 330,
  easing: 'ease-in-out',
});
/**
 * Tilt and pulse both set `transform`, and on one view the later style would replace the earlier
 * one. That is why the icon sits in two nested animated views.
 */
const iconTilt = cssAnimation({
  from: turned(0),
  steps: {'25%': turned(-8), '68%': turned(8)},
  to: turned(0),
  duration: 280,
  easing: 'ease-in-out',
});

type BadgedTabIconProps = {
  icon: ComponentType<{fill?: string}>;
  /**
   * Zero hides the badge, though the icon still moves when the count drops to it. 9 shows as "9"
   * and 10 as "9+".
   */
  count: number;
  focused: boolean;
};

/** A tab's icon with a badge. Both move when they first appear and when the count changes. */
export function BadgedTabIcon({icon: Icon, count, focused}: BadgedTabIconProps) {
  const {colors, roles} = useTheme();
  return (
    // A view that mounts anew begins its animation anew.
    <View key={count}>
      <CssAnimatedView style={iconPulse}>
        <CssAnimatedView style={iconTilt}>
          <Icon fill={focused ? roles.activeTab : roles.text} />
        </CssAnimatedView>
      </CssAnimatedView>
      {count > 0 && (
        <CssAnimatedView
          style={[
            styles.badge,
            {backgroundColor: colors.primaryColor, borderColor: roles.surface},
            badgePulse,
          ]}
        >
          <Text style={styles.count}>{count > 9 ? '9+' : count}</Text>
        </CssAnimatedView>
      )}
    </View>
  );
}

/**
 * The radius is half the height of 18, so the badge is round at its minimum width and becomes a
 * pill when the text needs more.
 */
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
