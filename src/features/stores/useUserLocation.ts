import {useEffect, useState} from 'react';

import type {UserCoordinates} from '@/gateway/services/LocationService';
import {Services} from '@/gateway/services/Services';
import type {Coordinates} from '@/platform/geolocation/types';

/** The shopper's position: at first the last known one, then the current one. */
export function useUserLocation(): UserCoordinates | null {
  const [position, setPosition] = useState<UserCoordinates | null>(
    () => Services.locationService.userLastLocation,
  );

  useEffect(() => {
    let isShown = true;
    Services.locationService.getUserCoordinates().then(
      found => isShown && setPosition(found),
      error => console.error('Unable to get user location!', error),
    );
    return () => {
      isShown = false;
    };
  }, []);

  return position;
}

/** Undefined if the device couldn't determine it. */
export const knownPosition = (
  position: Partial<UserCoordinates> | null | undefined,
): Coordinates | undefined =>
  position?.latitude && position.longitude
    ? {latitude: position.latitude, longitude: position.longitude}
    : undefined;
