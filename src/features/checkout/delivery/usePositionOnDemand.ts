import {useState} from 'react';

import {knownPosition} from '@/features/stores/useUserLocation';
import {Services} from '@/gateway/services/Services';

/** How long, in ms, the list of stores waits for the position. A later one only adds the distances. */
const PATIENCE = 2000;

/** The shopper's position, requested on demand. Without permission it stays undefined. */
export function usePositionOnDemand() {
  const [position, setPosition] = useState(() => knownPosition(Services.locationService.userLastLocation));
  const [isAwaited, setIsAwaited] = useState(false);

  const askForPosition = () => {
    if (position || isAwaited) {
      return;
    }
    const goOn = () => setIsAwaited(false);
    const patience = setTimeout(goOn, PATIENCE);
    setIsAwaited(true);
    Services.locationService
      .getUserCoordinates()
      .then(
        found => setPosition(knownPosition(found)),
        () => undefined,
      )
      .then(() => {
        clearTimeout(patience);
        goOn();
      });
  };

  return {position, isAwaited, askForPosition};
}
