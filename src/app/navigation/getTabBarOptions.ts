/*
 * Turns the bottom inset, the theme and the visibility flags into the options of one tab route. It
 * uses no hooks and keeps no state, so the caller has to pass current values and call again when
 * one changes. The bar's style is a list in which later entries override earlier ones.
 */
import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs';
import {Platform, type ViewStyle} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {tabBarHeight} from '@/navigation/tabBar';
import {fonts} from '@/theme/fonts';
import {darkThemeStyles, themeStyles} from '@/theme/palettes';

const ICON_HEIGHT = 25;
/** `display: none` also hides the tabs from the keyboard and screen readers. */
const HIDDEN: ViewStyle = {height: 0, paddingTop: 0, paddingBottom: 0, opacity: 0, display: 'none'};

/**
 * What the paddings leave of the height must hold the icon (25) and a label line (16), 41 in all.
 * On Android an inset of 24 gives 89 − 15 − 32 = 42.
 */
function barSpacing(bottomInset: number): ViewStyle {
  const height = tabBarHeight(bottomInset);
  if (Platform.OS === 'ios') {
    return bottomInset > 0
      ? {height, paddingTop: 15, paddingBottom: 30}
      : {height, paddingTop: 10, paddingBottom: 10};
  }
  return {height, paddingTop: 15, paddingBottom: bottomInset + 8};
}

/**
 * Kelda is tested first, so dark mode doesn't change its focused label; for resting labels dark
 * mode goes first.
 */
function focusedLabelColor(isDark: boolean, isKelda: boolean) {
  if (isKelda) {
    return themeStyles.slate_400;
  }
  return isDark ? darkThemeStyles.primaryColor : themeStyles.primaryColor;
}

function restingLabelColor(isDark: boolean, isKelda: boolean) {
  if (isDark) {
    return darkThemeStyles.textColor;
  }
  return isKelda ? themeStyles.slate_800 : themeStyles.darkGray;
}

export function getTabBarOptions(
  insets: Pick<EdgeInsets, 'bottom'>,
  isFlatMenu: boolean,
  displayTabNavigator: boolean,
  hideForAccount: boolean,
  isDark: boolean,
  isTablet: boolean,
  isKelda: boolean,
): BottomTabNavigationOptions {
  const rounded: ViewStyle = {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)',
    borderColor: 'transparent',
  };
  // Keep the order of `tabBarStyle`: `rounded` replaces the border colour, and `HIDDEN` must come
  // last to override height and padding. Being absolute, the bar lies over the screens, which must
  // leave room for it.
  return {
    headerShown: false,
    tabBarLabelPosition: 'below-icon',
    tabBarAllowFontScaling: false,
    tabBarActiveTintColor: focusedLabelColor(isDark, isKelda),
    tabBarInactiveTintColor: restingLabelColor(isDark, isKelda),
    tabBarLabelStyle: {fontFamily: fonts.mediumBoldFont, fontSize: 12, lineHeight: 16},
    tabBarIconStyle: {height: ICON_HEIGHT},
    tabBarItemStyle: isTablet ? {marginHorizontal: 30, flexGrow: 0, minWidth: 60} : undefined,
    tabBarStyle: [
      {
        ...barSpacing(insets.bottom),
        borderColor: isDark ? '#454545' : 'white',
        backgroundColor: isDark ? darkThemeStyles.elevationColor : themeStyles.white,
        elevation: 5,
        position: 'absolute',
      },
      // On tablets the tabs have a fixed width and are centred.
      isTablet && {alignItems: 'center'},
      !isFlatMenu && !isKelda && rounded,
      (!displayTabNavigator || hideForAccount) && HIDDEN,
    ],
  };
}
