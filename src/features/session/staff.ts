import type {Customer} from '@/models/customer';

type Account = Pick<Customer, 'type' | 'sales_consultant_id'> | null | undefined;

export const isPhoneSalesAgent = (account: Account) => account?.type === 'telesales';

/** Consultants work in a store, with an id of their own. */
export const isConsultant = (account: Pick<Customer, 'sales_consultant_id'> | null | undefined) =>
  Boolean(account?.sales_consultant_id);

/** Staff members place orders for clients. */
export const isStaff = (account: Account) => isConsultant(account) || isPhoneSalesAgent(account);
