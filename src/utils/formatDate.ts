import {readDate} from './readDate';

/** "07.03.2025" of the backend's "2025-03-07 23:59:00". What is no date stays as it is. */
export function formatDate(written: string): string {
  const date = readDate(written);
  return date.isValid() ? date.format('DD.MM.YYYY') : written;
}

/** "05.11.2025" of "2025-11-5 23:59:59 +0000": the day as it is written, whatever its time zone. */
export function formatWrittenDay(written: string): string {
  const [, year, month, day] = /^(\d+)-(\d+)-(\d+)/.exec(written) ?? [];
  return day ? `${day.padStart(2, '0')}.${month.padStart(2, '0')}.${year}` : written;
}
