import {useEffect, useState} from 'react';
import {Dimensions} from 'react-native';

import {knownPosition} from '@/features/stores/useUserLocation';
import {Services} from '@/gateway/services/Services';
import type {Coordinates} from '@/platform/geolocation/types';
import type {MapRegion} from '@/platform/map';

const {width, height} = Dimensions.get('screen');
const LATITUDE_SPAN = 0.092; // degrees

/** The part of the map around a place that the map opens on. */
export const regionAround = ({latitude, longitude}: Coordinates): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: LATITUDE_SPAN,
  longitudeDelta: (LATITUDE_SPAN * width) / height,
});

export const DEFAULT_MAP_REGION = regionAround({latitude: 44.4268, longitude: 26.1025});

/** A browser's question about the position may stay unanswered. */
const LONGEST_WAIT = 3000; // ms

/** Asks for the shopper's position once. `isLocating` ends without it when it isn't there soon. */
export function useMapStart() {
  const [position, setPosition] = useState<Coordinates>();
  const [isLocating, setIsLocating] = useState(true);

  useEffect(() => {
    let isShown = true;
    const finish = () => isShown && setIsLocating(false);
    const timer = setTimeout(finish, LONGEST_WAIT);
    Services.locationService
      .getUserCoordinates()
      .then(
        found => isShown && setPosition(knownPosition(found)),
        // Without a permission the map shows the capital.
        () => undefined,
      )
      .then(finish);
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, []);

  return {position, isLocating};
}
