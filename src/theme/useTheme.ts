/*
 * Combines the user's choice, the system's theme and the edition into one object for components.
 * The palette and the roles are picked by the same `isDark`, so they always belong together.
 */
import {use} from 'react';

import {isKeldaEdition} from '@/config/buildSettings';
import {deviceInfo} from '@/platform/deviceInfo';

import {darkThemeStyles, themeStyles} from './palettes';
import {darkRoles, lightRoles} from './roles';
import {ThemeContext} from './ThemeContextProvider';

export function useTheme() {
  const appearance = use(ThemeContext);

  if (!appearance) {
    throw new Error('useTheme must be within ThemeProvider');
  }
  // Until the stored state is ready no theme can be told, so components that call this hook must
  // render after loading.
  if (appearance.loading) {
    throw new Error('Tried to use ThemeContext before initialized');
  }

  const {systemTheme} = appearance;
  // The user's choice wins over the system's: no choice and a dark system give 'dark', and neither
  // gives 'light'.
  const colorTheme = appearance.theme ?? systemTheme ?? 'light';
  const isDark = colorTheme === 'dark';

  return {
    colors: isDark ? darkThemeStyles : themeStyles,
    darkColors: darkThemeStyles,
    lightColors: themeStyles,
    /** Colours by what they are for: `roles.sheet`, `roles.divider`, `roles.mutedText`. */
    roles: isDark ? darkRoles : lightRoles,
    colorTheme,
    isDark,
    isSystemTheme: !appearance.theme,
    systemTheme,
    setColorTheme: appearance.setTheme,
    isTablet: deviceInfo.isTablet,
    isKelda: isKeldaEdition,
  };
}
