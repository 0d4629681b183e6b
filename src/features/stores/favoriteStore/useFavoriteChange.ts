/*
 * Provides the hook that changes or removes the favourite store. For customers, useChange first
 * sends the choice to the account; guests and consultants skip that request. Only after success
 * does onDone update the customer in the session, the general state and the device, and then call
 * the caller's own onDone.
 */
import {type ChangeOptions, useChange} from '@/features/requests/useChange';
import {changeCustomer} from '@/features/session/changeCustomer';
import {loadCustomer} from '@/features/session/loadCustomer';
import {isConsultant} from '@/features/session/staff';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Store} from '@/models/stores';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

import {keepFavoriteStore} from './favoriteStoreOnDevice';

/** Null removes the favourite. */
type Choice = Pick<Store, 'id' | 'name'> | null;

const saveInAccount = (storeId: number | null) =>
  orvikAxiosInstance.put<unknown>('customer-management/customer', {store_id: storeId});

/**
 * Changes the favourite store. It is stored on the device, and for customers (not for consultants) also in their
 * account; if that fails, nothing changes.
 */
export function useFavoriteChange({
  onDone,
  ...options
}: Pick<ChangeOptions<Choice, unknown>, 'onDone' | 'failure' | 'onFailure'> = {}) {
  const {setFavoriteStore} = useGeneralState();
  const appStore = useAppStore();

  // Reads the store when called rather than on render, so the check uses the current session.
  // Undefined or null means there is no account to write to.
  const account = () => {
    const customer = getAuthInfoState(appStore.getState())?.customer;
    return isConsultant(customer) ? undefined : customer;
  };

  return useChange(async (store: Choice) => account() && saveInAccount(store?.id ?? null), {
    ...options,
    key: ['favoriteStore'],
    // Decides whether a change with a lost answer took effect, by comparing the account's store
    // with the chosen one. A missing store_id counts as null, so a removal matches it: null ===
    // null gives true. A mismatch gives null instead of false.
    findAnswer: async store => ((await loadCustomer())?.store_id ?? null) === (store?.id ?? null) || null,
    onDone: (answer, store) => {
      const customer = account();
      if (customer) {
        changeCustomer(customer.id, {store_id: store?.id ?? null});
      }
      const chosen = store && {storeId: store.id, storeName: store.name};
      setFavoriteStore(chosen);
      keepFavoriteStore(chosen);
      onDone?.(answer, store);
    },
  });
}
