import type {CustomerAddress} from '@/models/customer';
import {getAddressesState} from '@/state/selectors';
import {store} from '@/state/store';
import {isSameRecord} from '@/utils/cart';

/** The saved version of an address, if the customer has corrected it in the account since it was selected. */
export function asSavedNow<Address extends CustomerAddress | null | undefined>(
  address: Address,
): Address | CustomerAddress {
  const saved = address?.id && getAddressesState(store.getState()).find(({id}) => id === address.id);
  return saved && !isSameRecord(saved, address) ? saved : address;
}
