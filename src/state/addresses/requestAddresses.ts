import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CustomerAddress} from '@/models/customer';

/** The signed-in customer's saved addresses. */
export async function requestAddresses(): Promise<CustomerAddress[]> {
  const {data} = await orvikAxiosInstance.get<{addresses: CustomerAddress[]}>('/customer-management/address');
  return data.addresses;
}
