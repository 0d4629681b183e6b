/*
 * Checks the text lines that getDaysSchedule makes from full and partial weeks.
 */
import type {ScheduleEntry} from '@/models/stores';

import {getDaysSchedule} from './daysSchedule';

/**
 * The first argument is day 1, and five arguments leave the weekend out. The empty day_name shows
 * that the expected names come from the translations.
 */
const week = (...hours: string[]): ScheduleEntry[] =>
  hours.map((opening_hours, index) => ({
    day: String(index + 1) as ScheduleEntry['day'],
    day_name: '',
    opening_hours,
    closing_hours: '21:00',
  }));

// In the last case day 3 is absent, so equal hours on both sides still give two lines.
test.each([
  [
    week('09:00', '09:00', '09:00', '09:00', '10:00', '10:00', '-'),
    ['Luni - Joi: 09:00 - 21:00', 'Vineri - Vineri: 10:00 - 21:00', 'Sambata: 10:00 - 21:00', 'Duminica: x'],
  ],
  [
    week('9', '8', '9', '9', '9'),
    ['Luni - Luni: 9 - 21:00', 'Marti - Marti: 8 - 21:00', 'Miercuri - Vineri: 9 - 21:00'],
  ],
  [
    week('9', '9', '9', '9', '9').filter(({day}) => day !== '3'),
    ['Luni - Marti: 9 - 21:00', 'Joi - Vineri: 9 - 21:00'],
  ],
])('the opening hours of a week', (schedule, lines) => {
  expect(getDaysSchedule(schedule).map(({days, hours}) => `${days}: ${hours ?? 'x'}`)).toEqual(lines);
});
