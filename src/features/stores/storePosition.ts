import type {Store} from '@/models/stores';
import type {Coordinates} from '@/platform/geolocation/types';
import {getDistanceBetween} from '@/utils/location';

import {knownPosition} from './useUserLocation';

type Located = Pick<Store, 'latitude' | 'longitude'>;

/** Undefined if the backend has no usable coordinates: a map would fail, or show the store in the sea. */
export function storePosition({latitude, longitude}: Located): Coordinates | undefined {
  const position = {latitude: Number(latitude), longitude: Number(longitude)};
  const isOnEarth = Math.abs(position.latitude) <= 90 && Math.abs(position.longitude) <= 180;
  return isOnEarth ? knownPosition(position) : undefined;
}

/** Kilometres, rounded; undefined if the store's position isn't known. */
export function distanceToStore(store: Located, from: Coordinates, decimals: number): number | undefined {
  const to = storePosition(store);
  return (
    to &&
    Number(
      getDistanceBetween(from.latitude, from.longitude, to.latitude, to.longitude, 'K').toFixed(decimals),
    )
  );
}
