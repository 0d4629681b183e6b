import type {SavedPaymentCard} from '@/models/payments';

/** A date that isn't written as a day says nothing about the card. */
export const isExpired = (
  {cc_exp_date = ''}: Pick<SavedPaymentCard, 'cc_exp_date'>,
  now = new Date(),
): boolean => {
  const [day] = /^\d{4}-\d{2}-\d{2}/.exec(cc_exp_date) ?? [];
  // On its last day a card is still good.
  return day !== undefined && new Date(`${day}T23:59:59`) < now;
};
