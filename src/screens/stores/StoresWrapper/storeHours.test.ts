/*
 * Checks the opening hours on fixed dates: whole hours at both ends of a day, a closed day, and
 * the place of Sunday in the week.
 */
import type {ScheduleEntry} from '@/models/stores';

import {hoursOn, isOpenAt} from './storeHours';

const NAMES = ['Luni', 'Marti', 'Miercuri', 'Joi', 'Vineri', 'Sambata', 'Duminica'];
/** "10:00~21:00" for each day from Monday on; "-" for a closed one. */
const week = (...hours: string[]) =>
  hours.map((text, index) => {
    // A lone "-" has no "~", so the default closes it as well. Both hours then parse to NaN, and
    // no comparison with NaN holds.
    const [opening_hours, closing_hours = '-'] = text.split('~');
    return {day: `${index + 1}`, day_name: NAMES[index], opening_hours, closing_hours} as ScheduleEntry;
  });
const LONG = '10:00~22:00';

test.each([
  ['10:00~21:00', '09:59', false],
  ['10:00~21:00', '20:59', true],
  ['10:00~21:00', '21:00', false],
  ['09:30~21:30', '09:00', true],
  ['09:30~21:30', '21:45', true],
  ['00:00~24:00', '23:59', true],
  ['-', '12:00', false],
])('a store with the hours %s is open at %s: %s', (hours, time, isOpen) => {
  expect(isOpenAt(week(hours)[0], new Date(`2027-01-04T${time}:00`))).toBe(isOpen);
});

test('Sunday is the last day of the week', () => {
  // 3 January 2027 is a Sunday, for which getDay() gives 0; hoursOn looks for 7 instead.
  expect(hoursOn(week(LONG, LONG, LONG, LONG, LONG, LONG, '-'), new Date('2027-01-03T12:00:00'))?.day).toBe(
    '7',
  );
});
