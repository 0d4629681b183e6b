/*
 * Copies the account's favourite store into the general state and onto the device when no
 * favourite has been chosen. The account gives only an id, so the store is looked up in the loaded
 * list.
 */
import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {accountFavorite} from '@/features/stores/favoriteStore/accountFavorite';
import {keepFavoriteStore} from '@/features/stores/favoriteStore/favoriteStoreOnDevice';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState, getStoresInfoState} from '@/state/selectors';

/** If there is no favourite store, uses the one from the customer's account. */
export function useStoreOfAccount() {
  const {favoriteStore, setFavoriteStore} = useGeneralState();
  const storeId = accountFavorite(useSelector(getAuthInfoState)?.customer);
  const stores = useSelector(getStoresInfoState);
  // Stays undefined while the list lacks that id. Once the favourite is set this becomes undefined
  // again, which stops the effect from repeating.
  const own = favoriteStore || !storeId ? undefined : stores.find(({id}) => id === storeId);

  useEffect(() => {
    if (own) {
      const chosen = {storeId: own.id, storeName: own.name};
      setFavoriteStore(chosen);
      keepFavoriteStore(chosen);
    }
  }, [own, setFavoriteStore]);
}
