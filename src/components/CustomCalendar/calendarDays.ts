import {WEEKEND_DAYS} from '@/constants/constants';

import {type DayLook, dayLooks} from './dayLooks';

/** A calendar day, "2027-01-05". */
export type DayText = string;
/** A month with its year, "2027-01". Both formats sort chronologically. */
export type MonthText = string;

export type DayMarking = Record<DayText, DayLook>;

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const formatDate = (date: Date): DayText =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

export const monthOf = (day: DayText): MonthText => day.slice(0, 7);

const yearAndMonth = (month: MonthText) => {
  const [year, number] = month.split('-').map(Number);
  return {year, month: number - 1};
};

/** The months of the days, without duplicates. */
export const getMonthsFromDates = (days: readonly DayText[] | null | undefined): MonthText[] => [
  ...new Set((days ?? []).map(monthOf)),
];

export const addMonths = (month: MonthText, count: number): MonthText => {
  const {year, month: from} = yearAndMonth(month);
  return monthOf(formatDate(new Date(year, from + count, 1)));
};

/** Greys the weekends, from the first available month to the end of the last one's page. */
export function getDisabledDates(days: readonly DayText[]): DayMarking {
  const months = getMonthsFromDates(days).sort();
  const marking: DayMarking = {};
  if (months.length === 0) {
    return marking;
  }
  const first = yearAndMonth(months[0]);
  const last = yearAndMonth(months[months.length - 1]);
  const end = new Date(last.year, last.month, 31);
  for (const day = new Date(first.year, first.month, 1); day <= end; day.setDate(day.getDate() + 1)) {
    if (WEEKEND_DAYS.includes(day.getDay())) {
      marking[formatDate(day)] = dayLooks.weekend;
    }
  }
  return marking;
}

/** How each day looks. "Selected" overrides "available", which overrides "weekend". */
export function getMarkedDays(
  availableDays: readonly DayText[] | null | undefined,
  selectedDay?: DayText | null,
): DayMarking {
  const marking = getDisabledDates(availableDays ?? []);
  availableDays?.forEach(day => {
    marking[day] = dayLooks.available;
  });
  if (selectedDay) {
    marking[selectedDay] = dayLooks.selected;
  }
  return marking;
}

/** The weeks of a month, from Monday, with days of the adjacent months at both ends. */
export function getWeeks(month: MonthText): DayText[][] {
  const {year, month: number} = yearAndMonth(month);
  const daysBefore = (new Date(year, number, 1).getDay() + 6) % 7;
  const daysInMonth = new Date(year, number + 1, 0).getDate();
  const weeks = Math.ceil((daysBefore + daysInMonth) / 7);
  return Array.from({length: weeks}, (_week, week) =>
    Array.from({length: 7}, (_day, day) =>
      formatDate(new Date(year, number, 1 - daysBefore + week * 7 + day)),
    ),
  );
}
