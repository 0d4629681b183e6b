import {useState} from 'react';

import {knownPosition} from '@/features/stores/useUserLocation';
import {Services} from '@/gateway/services/Services';

/** Maximum delay of the list of stores, in ms. A position that is found later only adds the distances. */
const LONGEST_WAIT = 2000;

/** The shopper's position, requested on demand. Without permission it stays undefined. */
export function usePositionOnDemand() {
  const [position, setPosition] = useState(() => knownPosition(Services.locationService.userLastLocation));
  const [isAwaited, setIsAwaited] = useState(false);

  const askForPosition = () => {
    if (position || isAwaited) {
      return;
    }
    const goOn = () => setIsAwaited(false);
    const timer = setTimeout(goOn, LONGEST_WAIT);
    setIsAwaited(true);
    Services.locationService
      .getUserCoordinates()
      .then(
        found => setPosition(knownPosition(found)),
        () => undefined,
      )
      .then(() => {
        clearTimeout(timer);
        goOn();
      });
  };

  return {position, isAwaited, askForPosition};
}
