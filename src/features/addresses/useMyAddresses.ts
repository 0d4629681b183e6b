import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {showFailure} from '@/features/requests/showFailure';
import {useLock} from '@/features/requests/useLock';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {loadingFinish, loadingStart} from '@/state/general/actions';
import {getOwnAddresses} from '@/state/selectors';
import {useAppDispatch, useAppStore} from '@/state/storeHooks';

import {deleteAddress} from './savedAddress';

const none: CustomerAddress[] = [];

/** The customer's saved addresses, requested again by each screen that shows them. */
export function useMyAddresses() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const addMessage = useAddMessage();
  const runAlone = useLock();
  // The list itself is in the store, where the checkout finds it.
  const addresses = useSelector(getOwnAddresses);
  const {error, isLoading, isReloading, reload} = useRequest(['addresses'], async () => {
    const {data} = await orvikAxiosInstance.get<{addresses: CustomerAddress[]}>(
      '/customer-management/address',
    );
    dispatch(getAddressesSuccess(data.addresses));
    return data.addresses;
  });
  const hasFailed = !addresses && error !== null && !isLoading && !isReloading;

  const remove = async ({id}: CustomerAddress) => {
    dispatch(loadingStart());
    try {
      await deleteAddress(id);
      const rest = getOwnAddresses(store.getState())?.filter(address => address.id !== id);
      dispatch(getAddressesSuccess(rest));
      addMessage('Adresa a fost stearsa!', 'success');
      // The backend may have made another address the default.
      void reload();
    } catch (failure) {
      showFailure(failure, 'Adresa nu a putut fi stearsa');
    } finally {
      dispatch(loadingFinish());
    }
  };

  return {
    addresses: addresses ?? none,
    loading: !addresses && !hasFailed,
    hasFailed,
    defaultBillingAddress: addresses?.find(({default_billing}) => default_billing === true),
    getAddressData: reload,
    onDelete: (address: CustomerAddress) => runAlone(() => remove(address)),
  };
}
