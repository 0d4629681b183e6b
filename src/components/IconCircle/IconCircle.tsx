/*
 * Draws a round backdrop for an icon and picks the colours of both from the active state and the
 * theme. The icon comes from a render function, so it receives the colour that belongs to the
 * circle behind it.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {PlainView} from '@/theme/plainElements';
import {useTheme} from '@/theme/useTheme';

interface IconCircleProps {
  isActive: boolean;
  large: boolean;
  /** Renders the icon in the given colour. */
  children: (color: string | undefined) => ReactNode;
}

export function IconCircle({isActive, large, children}: IconCircleProps) {
  const {colors, isDark, roles} = useTheme();
  const inactiveColor = isDark ? colors.primaryBlack : colors.lightGray2;
  const inactiveIconColor = isDark ? roles.text : colors.black;
  return (
    <PlainView
      style={[
        styles.circle,
        large && styles.largeCircle,
        {backgroundColor: isActive ? colors.onlyOnlineStock : inactiveColor},
      ]}
    >
      {children(isActive ? colors.white : inactiveIconColor)}
    </PlainView>
  );
}

/**
 * Each radius is half of the side, 16 of 32 and 20 of 40; change them together to keep the circle
 * round.
 */
const styles = StyleSheet.create({
  circle: {width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center'},
  largeCircle: {width: 40, height: 40, borderRadius: 20},
});
