import type {Customer} from '@/models/customer';

type Account = Pick<Customer, 'type' | 'sales_consultant_id'> | null | undefined;

/** Phone-sales agents; all other staff members work in a store. */
export const isPhoneSalesAgent = (account: Account) => account?.type === 'telesales';

/** Staff members place orders for clients. */
export const isStaff = (account: Account) =>
  Boolean(account?.sales_consultant_id) || isPhoneSalesAgent(account);
