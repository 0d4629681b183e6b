import type {Locality} from '@/data/localitiesList';

import {getLocationDistance} from './location';

type Position = {latitude: number; longitude: number};

/** Finds the nearest locality, except those of Ilfov: there the stores of Bucharest are nearer. */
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
