import {useEffect, useEffectEvent, useState} from 'react';
import {useSelector} from 'react-redux';

import {Services} from '@/gateway/services/Services';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState} from '@/state/selectors';

import {accountFavorite} from '../favoriteStore/accountFavorite';
import {keepFavoriteStore} from '../favoriteStore/favoriteStoreOnDevice';
import {findFavoriteStore, type FoundStore} from '../favoriteStore/findFavoriteStore';

/** The favourite store. If there is none, the nearest store becomes it. */
export function useShownStore() {
  const {favoriteStore, setFavoriteStore} = useGeneralState();
  const customer = useSelector(getAuthInfoState)?.customer;
  const [isResolving, setIsResolving] = useState(!favoriteStore);
  const [isNearest, setIsNearest] = useState(false);

  const find = useEffectEvent(() =>
    isResolving
      ? findFavoriteStore(accountFavorite(customer), Services.locationService.userLastLocation)
      : Promise.resolve(undefined),
  );
  const receive = useEffectEvent((found?: FoundStore) => {
    setIsResolving(false);
    // The shopper may have chosen one meanwhile.
    if (!found || favoriteStore) {
      return;
    }
    const {storeId, storeName} = found;
    setFavoriteStore({storeId, storeName});
    if (found.isNearest) {
      setIsNearest(true);
      keepFavoriteStore({storeId, storeName});
    }
  });
  useEffect(() => {
    let isShown = true;
    find().then(
      found => isShown && receive(found),
      () => isShown && receive(),
    );
    return () => {
      isShown = false;
    };
  }, []);

  return {shownStore: favoriteStore, isResolving, isNearest};
}
