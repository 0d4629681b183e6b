import {readDate} from './readDate';

/** "07.03.2025" of the backend's "2025-03-07 23:59:00". What is no date stays as it is. */
export function formatDate(written: string): string {
  const date = readDate(written);
  return date.isValid() ? date.format('DD.MM.YYYY') : written;
}
