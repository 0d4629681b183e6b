import {findText} from '@/i18n';
import type {ScheduleEntry} from '@/models/stores';

/** Groups neighbouring days with the same hours. */
export function groupDays<Day extends ScheduleEntry | undefined>(days: readonly Day[]): Day[][] {
  const groups: Day[][] = [];
  for (const day of days) {
    const group = groups.at(-1);
    const hasSameHours =
      group?.[0]?.opening_hours === day?.opening_hours && group?.[0]?.closing_hours === day?.closing_hours;
    if (group && hasSameHours) {
      group.push(day);
    } else {
      groups.push([day]);
    }
  }
  return groups;
}

interface ScheduleLine {
  /** "Luni - Joi". */
  days: string;
  /** Undefined when the store is closed. */
  hours?: string;
}

const dayName = ({day}: ScheduleEntry) => findText(`myAccount:stores:details:days:${Number(day) - 1}`);

const hoursOf = ({opening_hours, closing_hours}: ScheduleEntry) =>
  opening_hours === '-' || closing_hours === '-' ? undefined : `${opening_hours} - ${closing_hours}`;

/** A line for each run of working days with the same hours, and one for each day of the weekend. */
export function getDaysSchedule(schedule: readonly ScheduleEntry[]): ScheduleLine[] {
  // A missing day has no hours, so it ends the run before it and gets no line.
  const entriesOf = (...days: number[]) => days.map(day => schedule.find(entry => Number(entry.day) === day));
  return [
    ...groupDays(entriesOf(1, 2, 3, 4, 5)).flatMap(([first, ...others]) =>
      first ? {days: `${dayName(first)} - ${dayName(others.at(-1) ?? first)}`, hours: hoursOf(first)} : [],
    ),
    ...entriesOf(6, 7).flatMap(entry => (entry ? {days: dayName(entry), hours: hoursOf(entry)} : [])),
  ];
}
