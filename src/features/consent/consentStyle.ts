/*
 * Translates the app's palette, roles and fonts into the style of the consent sheets. It takes
 * `isDark` as an argument instead of using the theme hook, so it can be called outside components.
 */
import type {ConsentStyle} from '@/platform/consent/types';
import {fonts} from '@/theme/fonts';
import {darkThemeStyles, themeStyles} from '@/theme/palettes';
import {darkRoles, lightRoles} from '@/theme/roles';

/** Makes the consent sheets look like the app. */
export function consentStyle(isDark: boolean): ConsentStyle {
  const colors = isDark ? darkThemeStyles : themeStyles;
  const roles = isDark ? darkRoles : lightRoles;
  // The two backgrounds differ only in dark mode.
  return {
    textColor: roles.text,
    backgroundColor: roles.page,
    secondaryBackgroundColor: isDark ? roles.surface : roles.page,
    linkColor: colors.primaryColor,
    borderColor: roles.divider,
    regularFont: fonts.regularFont,
    boldFont: fonts.mediumBoldFont,
  };
}
