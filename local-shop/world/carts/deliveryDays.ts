const DAY = 86_400_000;
const SUNDAY = 0;

/** The day `count` days after `now`, as "YYYY-MM-DD" of the shop's own calendar. */
export function daysFrom(now: Date, count: number): string {
  const day = new Date(now.getTime() + count * DAY);
  return [day.getFullYear(), day.getMonth() + 1, day.getDate()]
    .map(part => String(part).padStart(2, '0'))
    .join('-');
}

/** Days on which drivers can be booked: the next two weeks without Sundays. */
export function plannedDays(now: Date): string[] {
  return Array.from({length: 14}, (_, index) => index + 3)
    .filter(count => new Date(now.getTime() + count * DAY).getDay() !== SUNDAY)
    .map(count => daysFrom(now, count));
}
