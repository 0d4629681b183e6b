import {addsTo} from '@/features/requests/addsTo';
import {holds, isChanged} from '@/features/requests/holds';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {requestAddresses} from '@/state/addresses/requestAddresses';
import {getOwnAddresses} from '@/state/selectors';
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

/**
 * Replaces a saved address by the given record, at once also in the store: requesting the list again takes a while or
 * fails, and the next correction must not begin with the old record.
 */
export async function changeAddress(address: CustomerAddress) {
  const path = pathOf`/customer-management/address/${address.id ?? ''}`;
  const answer = await orvikAxiosInstance.put(path, address);
  const changed = recordOf(address);
  const addresses = getOwnAddresses(store.getState())?.map(held =>
    held.id === changed.id
      ? {...held, ...changed}
      : {
          ...held,
          // There is one default of each kind.
          default_billing: held.default_billing && !changed.default_billing,
          default_shipping: held.default_shipping && !changed.default_shipping,
        },
  );
  store.dispatch(getAddressesSuccess(addresses));
  return answer;
}

export const deleteAddress = (id: CustomerAddress['id']) =>
  orvikAxiosInstance.delete(pathOf`/customer-management/address/${id ?? ''}`);

/** Without the instructions for the backend. */
const recordOf = ({saveAddress, same_as_shipping, ...address}: CustomerAddress) => address;

/** For `useChange`: whether the saved address has changed as it was sent. */
export const findsChangedAddress = (before: CustomerAddress) => ({
  findAnswer: async (sent: CustomerAddress) => {
    const held = (await loadAddresses()).find(({id}) => id === sent.id);
    return held && isChanged(held, recordOf(sent), before) ? held : null;
  },
});

/** For `useChange`. The backend numbers a new address, and makes the first one the default. */
export const findsAddedAddress = (known: CustomerAddress[] | undefined) =>
  addsTo(
    loadAddresses,
    (held, sent: CustomerAddress) => {
      const {id, default_billing, default_shipping, ...address} = recordOf(sent);
      return holds(held, address);
    },
    known,
  );
