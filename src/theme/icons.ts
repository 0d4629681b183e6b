import {themeStyles} from './palettes';

/** Icons of the two buttons below an address card. */
export const icons = {
  plusIcon: {name: 'plus', size: 18, color: themeStyles.primaryColor},
  refreshIcon: {name: 'refresh', size: 18, color: themeStyles.primaryColor},
} as const;
