import type {Customer} from '@/models/customer';

type Account = Pick<Customer, 'type' | 'sales_consultant_id'> | null | undefined;

/** Sells by phone; every other one of the shop's own people does so in a store. */
export const isPhoneSalesAgent = (account: Account) => account?.type === 'telesales';

/** Buys for clients, not for themselves. */
export const isStaff = (account: Account) =>
  Boolean(account?.sales_consultant_id) || isPhoneSalesAgent(account);
