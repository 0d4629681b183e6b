/*
 * Finds the store to treat as the favourite, trying one source after another and marking whether
 * it was merely the nearest.
 */
import type {Coordinates} from '@/platform/geolocation/types';
import type {FavoriteStore} from '@/state/generalState/GeneralStateProvider';

import {filterStoresByAllRegions} from '../SelectStore/storeRegions';
import {readStores} from '../useStores';
import {readKeptFavoriteStore} from './favoriteStoreOnDevice';

export type FoundStore = FavoriteStore & {isNearest: boolean};

/** The favourite from the account, else the one stored on the device, else the nearest store. */
export async function findFavoriteStore(
  accountStoreId: number | undefined,
  position: Coordinates | undefined,
): Promise<FoundStore | undefined> {
  // An account favourite settles the result: if its id isn't in the list, the answer is undefined
  // and neither the device nor the position is tried.
  if (accountStoreId) {
    const own = (await readStores()).find(({id}) => id === accountStoreId);
    return own && {storeId: own.id, storeName: own.name, isNearest: false};
  }
  const kept = await readKeptFavoriteStore();
  if (kept || !position) {
    return kept && {...kept, isNearest: false};
  }
  // Takes the first entry as the nearest, so it relies on the order from filterStoresByAllRegions.
  const nearest = filterStoresByAllRegions(await readStores(), position).at(0);
  return nearest?.km === undefined
    ? undefined
    : {storeId: nearest.store.id, storeName: nearest.store.name, isNearest: true};
}
