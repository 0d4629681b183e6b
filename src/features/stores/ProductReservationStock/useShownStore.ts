import {useEffect, useEffectEvent, useState} from 'react';
import {useSelector} from 'react-redux';

import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState} from '@/state/selectors';

import {accountFavorite} from '../favoriteStore/accountFavorite';
import {keepFavoriteStore} from '../favoriteStore/favoriteStoreOnDevice';
import {findFavoriteStore, type FoundStore} from '../favoriteStore/findFavoriteStore';
import {knownPosition, useUserLocation} from '../useUserLocation';

/**
 * The favourite store. If there is none, the nearest store becomes it, provided that the position was known when the
 * page was opened: the block doesn't change under the shopper's eyes.
 */
export function useShownStore() {
  const {favoriteStore, setFavoriteStore} = useGeneralState();
  const customer = useSelector(getAuthInfoState)?.customer;
  const position = useUserLocation();
  const [isResolving, setIsResolving] = useState(!favoriteStore);
  const [isNearest, setIsNearest] = useState(false);

  const find = useEffectEvent(() =>
    isResolving
      ? findFavoriteStore(accountFavorite(customer), knownPosition(position))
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
