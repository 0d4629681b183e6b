/*
 * Keeps the favourite store in the device's storage under one key, so that it can be read back
 * later. Writing doesn't make the caller wait, and a failed removal is only logged.
 */
import {deviceStorage} from '@/platform/storage';
import type {FavoriteStore} from '@/state/generalState/GeneralStateProvider';
import {logFailure} from '@/state/logFailure';
import {storeOnDevice} from '@/state/storeOnDevice';

const KEY = 'favoriteVrStore';

export function keepFavoriteStore(store: FavoriteStore | null) {
  if (store) {
    storeOnDevice(KEY, store);
  } else {
    deviceStorage.removeItem(KEY).catch(error => logFailure('The favourite store was not removed', error));
  }
}

/** Undefined for an unreadable record. */
export async function readKeptFavoriteStore(): Promise<FavoriteStore | undefined> {
  try {
    // An absent record becomes the text 'null', which parses to null and fails the type checks
    // below, so it ends as undefined like a malformed one.
    const store = JSON.parse((await deviceStorage.getItem(KEY)) ?? 'null') as Partial<FavoriteStore> | null;
    return typeof store?.storeId === 'number' && typeof store.storeName === 'string'
      ? {storeId: store.storeId, storeName: store.storeName}
      : undefined;
  } catch {
    return undefined;
  }
}
