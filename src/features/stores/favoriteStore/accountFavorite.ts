import {isConsultant} from '@/features/session/staff';
import type {Customer} from '@/models/customer';

type Account = Pick<Customer, 'sales_consultant_id' | 'store_id'> | null | undefined;

/**
 * `Store.id` of the favourite in the customer's account. Consultants have none: their `store_id` is the store in which
 * they work.
 */
export const accountFavorite = (customer: Account): number | undefined =>
  isConsultant(customer) ? undefined : customer?.store_id || undefined;
