import {MONTHS} from '@/constants/constants';

/** "07 Ianuarie" of "2025-01-07". */
export function formatPlannedDate(date: string): string {
  const [, month, day] = date.split('-');
  return `${day} ${MONTHS[Number(month) - 1]}`;
}
