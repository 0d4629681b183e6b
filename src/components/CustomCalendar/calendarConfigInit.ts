/*
 * Supplies the names of months and weekdays that the calendar shows and speaks, in arrays to be
 * indexed by number.
 */
import {MONTHS} from '@/constants/constants';

export interface CalendarNames {
  /**
   * January comes first, as the calendar looks names up with the month's number minus one.
   */
  monthNames: readonly string[];
  monthNamesShort: readonly string[];
  /** From Sunday, like `Date.getDay()`. */
  dayNames: readonly string[];
  /**
   * In the same order as `dayNames`.
   */
  dayNamesShort: readonly string[];
  today: string;
}

/** The calendar's texts, also for screen readers. */
export const calendarConfigInit = (): CalendarNames => ({
  monthNames: MONTHS,
  monthNamesShort: [
    'Ian.',
    'Feb.',
    'Mar',
    'Apr',
    'Mai',
    'Iun',
    'Iul.',
    'Aug',
    'Sep.',
    'Oct.',
    'Noi.',
    'Dec.',
  ],
  dayNames: ['Duminica', 'Luni', 'Marti', 'Miercuri', 'Joi', 'Vineri', 'Sambata'],
  dayNamesShort: ['Du', 'Lu', 'Ma', 'Mi', 'Jo', 'Vi', 'Sa'],
  today: 'Azi',
});
