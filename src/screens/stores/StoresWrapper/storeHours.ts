import type {ScheduleEntry} from '@/models/stores';

const hourOf = (time: string) => Number.parseInt(time, 10);

/** The hours of a date's weekday. */
export const hoursOn = (schedule: readonly ScheduleEntry[], date: Date) =>
  schedule.find(({day}) => Number(day) === (date.getDay() || 7));

/** Whole hours count: a store that opens at 09:30 is open from 09:00. */
export function isOpenAt({opening_hours, closing_hours}: ScheduleEntry, date: Date): boolean {
  const hour = date.getHours();
  const closingHour = hourOf(closing_hours);
  const closesLater = closingHour > hour || (closingHour === hour && closing_hours.slice(3) !== '00');
  return hourOf(opening_hours) <= hour && closesLater;
}
