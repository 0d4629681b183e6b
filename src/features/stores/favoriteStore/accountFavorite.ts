import type {Customer} from '@/models/customer';

type Account = Pick<Customer, 'sales_consultant_id' | 'store_id'> | null | undefined;

/** Consultants work in a store: their account's `store_id` is the one that orders are booked on. */
export const isConsultant = (customer: Account) => Boolean(customer?.sales_consultant_id);

/** `Store.id` of the favourite that a shopper's account keeps. */
export const accountFavorite = (customer: Account): number | undefined =>
  isConsultant(customer) ? undefined : customer?.store_id || undefined;
