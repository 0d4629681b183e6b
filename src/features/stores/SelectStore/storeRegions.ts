import type {Region, StockStore, Store} from '@/models/stores';
import type {Coordinates} from '@/platform/geolocation/types';
import {replaceDiacritics} from '@/utils/text';

import {distanceToStore} from '../storePosition';

export const DEFAULT_REGION: Region = {id: 287, name: 'Bucureşti', url_key: 'Bucuresti'};

/** In some lists `qty` is the stock of a product. */
export type PickedStore = Store & Partial<Pick<StockStore, 'qty'>>;

/** Not a field of the store itself, because other screens share that object. */
export type StoreInReach = {store: PickedStore; km?: number};

export const getDefaultRegion = (regions: readonly Region[]): Region | undefined =>
  regions.some(({id}) => id === DEFAULT_REGION.id) ? DEFAULT_REGION : regions[0];

/** The counties to choose from: those with a store that orders can be sent to. */
export const filterRegions = (stores: readonly Store[], regions: readonly Region[]): Region[] =>
  regions.filter(({id}) => stores.some(store => store.region_id === id && store.customer_ship_to_store));

/** The counties derived from the stores, for when the list of counties can't be loaded. */
export const regionsOfStores = (stores: readonly Store[]): Region[] => {
  const names = new Map(stores.map(({region_id, region_name}) => [region_id, region_name]));
  return [...names].map(([id, name]) => ({id, name, url_key: replaceDiacritics(name)}));
};

/** Sorts by distance, stores without coordinates last. Without the shopper's position the order is unchanged. */
export function filterStoresByAllRegions(
  stores: readonly PickedStore[],
  position: Coordinates | undefined,
): StoreInReach[] {
  if (!position) {
    return stores.map(store => ({store}));
  }
  return stores
    .map(store => ({store, km: distanceToStore(store, position, 2)}))
    .sort((one, other) => (one.km ?? Number.MAX_VALUE) - (other.km ?? Number.MAX_VALUE));
}

export const filterStoresByRegion = (
  stores: readonly PickedStore[],
  position: Coordinates | undefined,
  regionId: number,
): StoreInReach[] =>
  filterStoresByAllRegions(
    stores.filter(({region_id}) => region_id === regionId),
    position,
  );
