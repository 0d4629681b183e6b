import {use} from 'react';

import {isKeldaEdition} from '@/config/buildSettings';
import {deviceInfo} from '@/platform/deviceInfo';

import {darkThemeStyles, themeStyles} from './palettes';
import {ThemeContext} from './ThemeContextProvider';

export function useTheme() {
  const appearance = use(ThemeContext);

  if (!appearance) {
    throw new Error('useTheme must be within ThemeProvider');
  }
  if (appearance.loading) {
    throw new Error('Tried to use ThemeContext before initialized');
  }

  const {systemTheme} = appearance;
  const colorTheme = appearance.theme ?? systemTheme ?? 'light';
  const isDark = colorTheme === 'dark';

  return {
    colors: isDark ? darkThemeStyles : themeStyles,
    darkColors: darkThemeStyles,
    lightColors: themeStyles,
    /** The ground of cards, rows and panels, which lie on the screen's own. */
    surfaceColor: isDark ? darkThemeStyles.primaryBlack : themeStyles.white,
    colorTheme,
    isDark,
    isSystemTheme: !appearance.theme,
    systemTheme,
    setColorTheme: appearance.setTheme,
    isTablet: deviceInfo.isTablet,
    isKelda: isKeldaEdition,
  };
}
