import {findText} from '@/i18n';
import type {ScheduleEntry} from '@/models/stores';

type Schedule = readonly ScheduleEntry[];

const FRIDAY = 5;
const NEVER = '-';

const hourOf = (time: string) => Number.parseInt(time, 10);
const entryOf = (schedule: Schedule, day: number) => schedule.find(entry => Number(entry.day) === day);

/** The hours of a date's weekday. */
export const hoursOn = (schedule: Schedule, date: Date) => entryOf(schedule, date.getDay() || 7);

/** Whole hours count: a store that opens at 09:30 is open from 09:00. */
export function isOpenAt({opening_hours, closing_hours}: ScheduleEntry, date: Date): boolean {
  const hour = date.getHours();
  const closingHour = hourOf(closing_hours);
  const closesLater = closingHour > hour || (closingHour === hour && closing_hours.slice(3) !== '00');
  return hourOf(opening_hours) <= hour && closesLater;
}

/** `hours` is undefined on days when the store stays closed. */
type HoursLine = {days: string; hours: string | undefined};

const hoursText = ({opening_hours, closing_hours}: ScheduleEntry) =>
  opening_hours === NEVER || closing_hours === NEVER ? undefined : `${opening_hours} - ${closing_hours}`;

const dayName = (day: number) => findText(`myAccount:stores:details:days:${day - 1}`);

/** Working days with the same hours share a line; Saturday and Sunday have one each. */
export function weekLines(schedule: Schedule): HoursLine[] {
  const groups: {first: number; last: number; entry: ScheduleEntry}[] = [];
  for (let day = 1; day <= FRIDAY; day += 1) {
    const entry = entryOf(schedule, day);
    const group = groups.at(-1);
    if (entry && group?.last === day - 1 && hoursText(group.entry) === hoursText(entry)) {
      group.last = day;
    } else if (entry) {
      groups.push({first: day, last: day, entry});
    }
  }
  return [
    ...groups.map(({first, last, entry}) => ({
      days: `${dayName(first)} - ${dayName(last)}`,
      hours: hoursText(entry),
    })),
    ...[6, 7].flatMap(day => {
      const entry = entryOf(schedule, day);
      return entry ? {days: dayName(day), hours: hoursText(entry)} : [];
    }),
  ];
}
