import {themeStyles} from './palettes';

/** Glyphs of the buttons that stand under an address. */
export const icons = {
  plusIcon: {name: 'plus', size: 18, color: themeStyles.primaryColor},
  refreshIcon: {name: 'refresh', size: 18, color: themeStyles.primaryColor},
} as const;
