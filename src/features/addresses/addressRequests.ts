import {addsTo} from '@/features/requests/addsTo';
import {holds} from '@/features/requests/holds';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {requestAddresses} from '@/state/addresses/requestAddresses';
import {store} from '@/state/store';

export const addressesKey = ['addresses'];

/** The customer's saved addresses. The store keeps them too: the checkout reads them there. */
export async function loadAddresses(): Promise<CustomerAddress[]> {
  const addresses = await requestAddresses();
  store.dispatch(getAddressesSuccess(addresses));
  return addresses;
}

/** Adds an address to the customer's saved ones. */
export const addAddress = (address: CustomerAddress) =>
  orvikAxiosInstance.post('/customer-management/address', address);

/** Replaces a saved address by the given record. */
export const changeAddress = (address: CustomerAddress) =>
  orvikAxiosInstance.put(pathOf`/customer-management/address/${address.id ?? ''}`, address);

export const deleteAddress = (id: CustomerAddress['id']) =>
  orvikAxiosInstance.delete(pathOf`/customer-management/address/${id ?? ''}`);

/** Without the instructions for the backend. */
const recordOf = ({saveAddress, same_as_shipping, ...address}: CustomerAddress) => address;

/** The saved address, if it is as it was sent. */
export const findChangedAddress = async (sent: CustomerAddress) =>
  (await loadAddresses()).find(held => held.id === sent.id && holds(held, recordOf(sent))) ?? null;

/** For `useChange`. The backend numbers a new address, and makes the first one the default. */
export const findsAddedAddress = addsTo(loadAddresses, (held, sent: CustomerAddress) => {
  const {id, default_billing, default_shipping, ...address} = recordOf(sent);
  return holds(held, address);
});
