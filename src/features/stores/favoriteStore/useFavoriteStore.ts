import {isConsultant} from '@/features/session/staff';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Store} from '@/models/stores';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState} from '@/state/selectors';
import {updateUserInformation} from '@/state/session/actions';
import type {AppStore} from '@/state/store';
import {useAppStore} from '@/state/storeHooks';

import {keepFavoriteStore} from './favoriteStoreOnDevice';

let lastSave: Promise<unknown> = Promise.resolve();

async function saveInAccount(appStore: AppStore, storeId: number | null) {
  const customerBefore = getAuthInfoState(appStore.getState())?.customer;
  if (!customerBefore || isConsultant(customerBefore)) {
    return;
  }
  await orvikAxiosInstance.put('customer-management/customer', {store_id: storeId});
  const account = getAuthInfoState(appStore.getState());
  if (account?.customer?.id === customerBefore.id) {
    appStore.dispatch(
      updateUserInformation({...account, customer: {...account.customer, store_id: storeId}}),
    );
  }
}

/** The favourite store. It is stored on the device, and for customers (not for consultants) also in their account. */
export function useFavoriteStore() {
  const {favoriteStore, setFavoriteStore} = useGeneralState();
  const appStore = useAppStore();

  /**
   * Null removes it. Rejects without any change if the account can't be updated. Calls are queued, so that the account
   * and the device end up with the same store.
   */
  const saveFavoriteStore = (store: Pick<Store, 'id' | 'name'> | null): Promise<void> => {
    const save = lastSave.then(async () => {
      await saveInAccount(appStore, store?.id ?? null);
      const chosen = store && {storeId: store.id, storeName: store.name};
      setFavoriteStore(chosen);
      keepFavoriteStore(chosen);
    });
    lastSave = save.catch(() => undefined);
    return save;
  };

  return {favoriteStore, saveFavoriteStore};
}
