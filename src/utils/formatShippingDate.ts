import {MONTHS} from '@/constants/constants';

/** "5 noiembrie" of "2025-11-05". */
export function formatShippingDate(date: string | null | undefined): string {
  const [, month, day] = /^\d{4}-(\d{2})-(\d{2})/.exec(date ?? '') ?? [];
  const name = MONTHS[Number(month) - 1];
  return name ? `${Number(day)} ${name.toLowerCase()}` : '';
}
