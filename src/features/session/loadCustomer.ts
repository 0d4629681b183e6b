import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Customer} from '@/models/customer';

/** The signed-in customer's record as the backend holds it. `timeout` in ms; by default none. */
export async function loadCustomer(timeout?: number): Promise<Customer | undefined> {
  const path = '/customer-management/customer';
  return (await orvikAxiosInstance.get<{customer?: Customer}>(path, {timeout})).data.customer;
}
