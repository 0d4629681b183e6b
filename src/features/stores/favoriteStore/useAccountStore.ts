/*
 * Matches the account's favourite with the loaded stores and copies the match to the general state
 * and the device.
 */
import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import type {Store} from '@/models/stores';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState} from '@/state/selectors';

import {accountFavorite} from './accountFavorite';
import {keepFavoriteStore} from './favoriteStoreOnDevice';

/** The favourite store in the customer's account. It replaces a different one on the device. */
export function useAccountStore(stores: readonly Store[] | undefined): Store | undefined {
  const {setFavoriteStore} = useGeneralState();
  const storeId = accountFavorite(useSelector(getAuthInfoState)?.customer);
  const own = storeId === undefined ? undefined : stores?.find(({id}) => id === storeId);

  // Runs only with a match, so while the stores load, or for guests and consultants, the favourite
  // on the device stays as it is. A new object for the same store writes the same values again.
  useEffect(() => {
    if (own) {
      const chosen = {storeId: own.id, storeName: own.name};
      setFavoriteStore(chosen);
      keepFavoriteStore(chosen);
    }
  }, [own, setFavoriteStore]);

  return own;
}
