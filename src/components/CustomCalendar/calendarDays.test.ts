/*
 * Checks the calendar's date arithmetic at its edges: leading zeros, the turn of the year, and the
 * first and last days of a page.
 */
import {addMonths, formatDate, getMarkedDays, getMonthsFromDates, getWeeks} from './calendarDays';
import {dayLooks} from './dayLooks';

test('writes days with their leading zeros', () => {
  // `Date` counts months from 0, so 9 is October.
  expect(formatDate(new Date(2024, 9, 5))).toBe('2024-10-05');
  expect(formatDate(new Date(2024, 0, 5))).toBe('2024-01-05');
});

test('months keep their year, so that January follows December', () => {
  // The months keep the order in which they first appear; they aren't sorted.
  expect(getMonthsFromDates(['2027-01-04', '2026-12-30', '2027-01-02'])).toEqual(['2027-01', '2026-12']);
  expect(getMonthsFromDates(undefined)).toEqual([]);
  expect(addMonths('2026-12', 1)).toBe('2027-01');
  expect(addMonths('2027-01', -1)).toBe('2026-12');
});

test('greys the weekends from the first offered month on to the end of the last one’s page', () => {
  const marking = getMarkedDays(['2026-12-30', '2027-02-06'], '2027-02-07');
  // A Sunday, but before the first offered month.
  expect(marking['2026-11-29']).toBeUndefined();
  expect(marking['2026-12-05']).toBe(dayLooks.weekend);
  expect(marking['2027-01-03']).toBe(dayLooks.weekend);
  expect(marking['2027-01-04']).toBeUndefined();
  // A Saturday, where "available" has replaced "weekend".
  expect(marking['2027-02-06']).toBe(dayLooks.available);
  expect(marking['2027-02-07']).toBe(dayLooks.selected);
  // The greying ends at "February 31", which `Date` turns into March 3, so this Saturday is past
  // it.
  expect(marking['2027-03-06']).toBeUndefined();
});

test('a page runs from Monday to Sunday and shows the whole month', () => {
  const weeks = getWeeks('2026-12');
  expect(weeks[0]).toEqual([
    '2026-11-30',
    '2026-12-01',
    '2026-12-02',
    '2026-12-03',
    '2026-12-04',
    '2026-12-05',
    '2026-12-06',
  ]);
  expect(weeks.at(-1)?.at(-1)).toBe('2027-01-03');
  // This February begins on a Monday and has 28 days, so no adjacent days are needed.
  expect(getWeeks('2027-02')).toHaveLength(4);
});
