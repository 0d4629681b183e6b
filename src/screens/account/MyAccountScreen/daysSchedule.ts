import {findText} from '@/i18n';
import type {ScheduleEntry} from '@/models/stores';

interface ScheduleLine {
  /** "Luni - Joi". */
  days: string;
  /** Undefined when the store is closed. */
  hours?: string;
}

const dayName = (day: number) => findText(`myAccount:stores:details:days:${day - 1}`);

const hoursOf = ({opening_hours, closing_hours}: ScheduleEntry) =>
  opening_hours === '-' || closing_hours === '-' ? undefined : `${opening_hours} - ${closing_hours}`;

/** A line for each run of working days with the same hours, and one for each day of the weekend. */
export function getDaysSchedule(schedule: readonly ScheduleEntry[]): ScheduleLine[] {
  const byDay = (from: number, to: number) =>
    schedule
      .filter(({day}) => Number(day) >= from && Number(day) <= to)
      .sort((one, other) => Number(one.day) - Number(other.day));

  const runs: {first: number; last: number; hours?: string}[] = [];
  for (const entry of byDay(1, 5)) {
    const day = Number(entry.day);
    const hours = hoursOf(entry);
    const run = runs.at(-1);
    if (run && run.hours === hours && run.last === day - 1) {
      run.last = day;
    } else {
      runs.push({first: day, last: day, hours});
    }
  }
  return [
    ...runs.map(({first, last, hours}) => ({days: `${dayName(first)} - ${dayName(last)}`, hours})),
    ...byDay(6, 7).map(entry => ({days: dayName(Number(entry.day)), hours: hoursOf(entry)})),
  ];
}
