import {LONGEST_SILENCE, orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Customer} from '@/models/customer';

/** The signed-in customer's record as the backend holds it. */
export async function loadCustomer(): Promise<Customer | undefined> {
  const {data} = await orvikAxiosInstance.get<{customer?: Customer}>('/customer-management/customer', {
    timeout: LONGEST_SILENCE,
  });
  return data.customer;
}
