/*
 * Decides which county the picker opens with. The sources are tried in order: the locality nearest
 * to the shopper, the favourite store for some customers, the default shipping address, and last a
 * default county. A county found by locality or address counts only if one of the given stores
 * lies in it; otherwise the default takes over.
 */
import type {Locality} from '@/data/localitiesList';
import {isConsultant} from '@/features/session/staff';
import type {Customer, CustomerAddress} from '@/models/customer';
import type {Region, Store} from '@/models/stores';
import type {Coordinates} from '@/platform/geolocation/types';
import type {FavoriteStore} from '@/state/generalState/GeneralStateProvider';
import {nearestLocality} from '@/utils/nearestLocality';

import {filterRegions, getDefaultRegion} from './storeRegions';

/**
 * Matches by name and not by id, ignoring the letter case: a store in "CLUJ" belongs to the county
 * "Cluj". Diacritics still have to agree.
 */
const belongsTo = (region: Region) => (store: Store) =>
  store.region_name.toLowerCase() === region.name.toLowerCase();

const regionOf = (store: Store, regions: readonly Region[]) =>
  regions.find(region => belongsTo(region)(store));

export function getDefaultRegionNoUserLocation(stores: readonly Store[], regions: readonly Region[]) {
  const preferred = getDefaultRegion(filterRegions(stores, regions));
  // The preferred county was found by id and this check goes by name, so it can fail. Then the
  // first listed county with a store is taken, even if orders can't be sent there.
  return preferred && stores.some(belongsTo(preferred))
    ? preferred
    : regions.find(region => stores.some(belongsTo(region)));
}

/** The county of a locality or address, if it has a store. */
function getCurrentRegion(
  isThere: (region: Region) => boolean,
  stores: readonly Store[],
  regions: readonly Region[],
) {
  const region = regions.find(isThere);
  return region && stores.some(belongsTo(region)) ? region : getDefaultRegionNoUserLocation(stores, regions);
}

interface Shopper {
  position: Coordinates | undefined;
  /** Only needed with a position. */
  localities: readonly Locality[];
  customer: Customer | null | undefined;
  addresses: readonly CustomerAddress[];
  favoriteStore: FavoriteStore | null;
}

/** The initial county: that of the shopper's position, else of the favourite store or the address. */
export function getUserRegion(
  stores: readonly Store[],
  regions: readonly Region[],
  {position, localities, customer, addresses, favoriteStore}: Shopper,
): Region | undefined {
  // Without a locality, the steps below decide just as they do without a position.
  const locality = position && nearestLocality(position, localities);
  if (locality) {
    return getCurrentRegion(
      ({url_key}) => url_key.toLowerCase() === locality.judet.toLowerCase(),
      stores,
      regions,
    );
  }
  // The favourite of a guest, or of a customer who meets neither condition, is not considered.
  if (customer && (customer.store_id || isConsultant(customer))) {
    // A favourite missing from the given stores gives no county, and the address is tried next.
    const favorite = stores.find(({id}) => id === favoriteStore?.storeId);
    const region = favorite && regionOf(favorite, regions);
    if (region) {
      return region;
    }
  }
  const address = customer && addresses.find(({default_shipping}) => default_shipping);
  return address
    ? getCurrentRegion(({name}) => name === address.region, stores, regions)
    : getDefaultRegionNoUserLocation(stores, regions);
}
