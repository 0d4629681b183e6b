import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useChange} from '@/features/requests/useChange';
import {useRequest} from '@/features/requests/useRequest';
import {whileLoading} from '@/features/requests/whileLoading';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {getOwnAddresses} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

import {addressesKey, deleteAddress, loadAddresses} from './addressRequests';

const none: CustomerAddress[] = [];

/** The customer's saved addresses, requested again by each screen that shows them. */
export function useMyAddresses() {
  const store = useAppStore();
  const addMessage = useAddMessage();
  // The list itself is in the store, where the checkout finds it.
  const addresses = useSelector(getOwnAddresses);
  const {error, isLoading, isReloading, reload} = useRequest(addressesKey, loadAddresses);
  const hasFailed = !addresses && error !== null && !isLoading && !isReloading;

  const {send: remove, isBusy: isDeleting} = useChange(({id}: CustomerAddress) => deleteAddress(id), {
    // The backend may have made another address the default.
    refreshes: [addressesKey],
    findAnswer: async ({id}) => (await loadAddresses()).every(address => address.id !== id) || null,
    onDone: (_, {id}) => {
      const rest = getOwnAddresses(store.getState())?.filter(address => address.id !== id);
      store.dispatch(getAddressesSuccess(rest));
      addMessage('Adresa a fost stearsa!', 'success');
    },
    failure: 'Adresa nu a putut fi stearsa',
  });

  return {
    addresses: addresses ?? none,
    loading: !addresses && !hasFailed,
    hasFailed,
    defaultBillingAddress: addresses?.find(({default_billing}) => default_billing === true),
    getAddressData: reload,
    /** Further deletions are ignored meanwhile. */
    isDeleting,
    onDelete: (address: CustomerAddress) => whileLoading(async () => void (await remove(address))),
  };
}
