/*
 * Defines the looks that set a calendar day apart from a plain one. Markings refer to these shared
 * objects instead of copying them.
 */
import type {TextStyle, ViewStyle} from 'react-native';

import {themeStyles} from '@/theme/palettes';

/**
 * `CalendarDay` applies both styles after its own, so they need only what differs from a plain
 * day.
 */
export interface DayLook {
  cell: ViewStyle;
  number: TextStyle;
}

/** The same in light and dark mode. */
export const dayLooks = {
  weekend: {
    cell: {backgroundColor: themeStyles.lighterGray, borderRadius: 2},
    number: {color: themeStyles.disabledText},
  },
  available: {
    cell: {
      backgroundColor: themeStyles.white,
      borderWidth: 1,
      borderColor: themeStyles.green,
      borderRadius: 2,
    },
    number: {color: themeStyles.darkGray},
  },
  selected: {
    cell: {
      backgroundColor: themeStyles.green,
      borderWidth: 1,
      borderColor: themeStyles.green,
      borderRadius: 2,
    },
    number: {color: themeStyles.white},
  },
} satisfies Record<string, DayLook>;
