import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CustomerAddress} from '@/models/customer';

/** Adds an address to the customer's saved ones. */
export const addAddress = (address: CustomerAddress) =>
  orvikAxiosInstance.post('/customer-management/address', address);

/** Replaces a saved address by the given record. */
export const changeAddress = (address: CustomerAddress) =>
  orvikAxiosInstance.put(pathOf`/customer-management/address/${address.id ?? ''}`, address);

export const deleteAddress = (id: CustomerAddress['id']) =>
  orvikAxiosInstance.delete(pathOf`/customer-management/address/${id ?? ''}`);
