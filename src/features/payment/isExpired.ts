import type {SavedPaymentCard} from '@/models/payments';

/** Cards whose date can't be parsed count as valid. */
export const isExpired = (
  {cc_exp_date = ''}: Pick<SavedPaymentCard, 'cc_exp_date'>,
  now = new Date(),
): boolean => {
  const [day] = /^\d{4}-\d{2}-\d{2}/.exec(cc_exp_date) ?? [];
  // A card is still valid on its last day.
  return day !== undefined && new Date(`${day}T23:59:59`) < now;
};
