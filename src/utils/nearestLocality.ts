import type {Locality} from '@/data/localitiesList';

import {getLocationDistance} from './location';

type Position = {latitude: number; longitude: number};

/**
 * The locality nearest to a position, by which the shopper's county is known. Those of Ilfov never count: the county
 * rings the capital, whose stores are meant there.
 */
export const nearestLocality = (
  {latitude, longitude}: Position,
  localities: readonly Locality[],
): Locality | undefined => {
  let nearest: Locality | undefined;
  let shortest = Infinity;
  for (const locality of localities) {
    const distance = getLocationDistance(latitude, longitude, locality.lat, locality.lng);
    if (locality.auto !== 'IF' && locality.populatie > 0 && distance < shortest) {
      nearest = locality;
      shortest = distance;
    }
  }
  return nearest;
};
