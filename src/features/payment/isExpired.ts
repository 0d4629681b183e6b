import type {SavedPaymentCard} from '@/models/payments';

/** A card is valid until the end of its last day or month, and if its date can't be read. */
export const isExpired = (
  {cc_exp_date = ''}: Pick<SavedPaymentCard, 'cc_exp_date'>,
  now = new Date(),
): boolean => {
  const [, year, month, day] = /^([1-9]\d{3})[-/](\d\d?)(?:[-/](\d\d?))?/.exec(cc_exp_date) ?? [];
  const end = day ? new Date(+year, +month - 1, +day + 1) : new Date(+year, +month);
  return end <= now;
};
