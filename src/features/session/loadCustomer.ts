import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Customer} from '@/models/customer';

/** The signed-in customer's record as the backend holds it. */
export async function loadCustomer(): Promise<Customer | undefined> {
  const path = '/customer-management/customer';
  return (await orvikAxiosInstance.get<{customer?: Customer}>(path)).data.customer;
}
