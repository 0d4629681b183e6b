import {themeStyles} from './palettes';

/** The icons agreed for the buttons below an address card. No screen uses them: the buttons name theirs. */
export const icons = {
  plusIcon: {name: 'plus', size: 18, color: themeStyles.primaryColor},
  refreshIcon: {name: 'refresh', size: 18, color: themeStyles.primaryColor},
} as const;
