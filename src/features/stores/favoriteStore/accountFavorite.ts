import type {Customer} from '@/models/customer';

type Account = Pick<Customer, 'sales_consultant_id' | 'store_id'> | null | undefined;

/** Consultants have no favourite in their account: its `store_id` is the store in which they work. */
export const isConsultant = (customer: Account) => Boolean(customer?.sales_consultant_id);

/** `Store.id` of the favourite in the customer's account. */
export const accountFavorite = (customer: Account): number | undefined =>
  isConsultant(customer) ? undefined : customer?.store_id || undefined;
