import type {ConsentStyle} from '@/platform/consent/types';
import {fonts} from '@/theme/fonts';
import {darkThemeStyles, themeStyles} from '@/theme/palettes';
import {darkRoles, lightRoles} from '@/theme/roles';

/** Makes the consent sheets look like the app. */
export function consentStyle(isDark: boolean): ConsentStyle {
  const colors = isDark ? darkThemeStyles : themeStyles;
  return {
    textColor: colors.textColor,
    backgroundColor: colors.bgColor,
    secondaryBackgroundColor: (isDark && colors.primaryBlack) || colors.bgColor,
    linkColor: colors.primaryColor,
    borderColor: (isDark ? darkRoles : lightRoles).divider,
    regularFont: fonts.regularFont,
    boldFont: fonts.mediumBoldFont,
  };
}
