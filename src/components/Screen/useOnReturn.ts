/*
 * Subscribes to the screen's blur and focus events, and calls back on a focus only after a blur
 * has been seen.
 */
import {useEffect, useEffectEvent} from 'react';

import {useAppNavigation} from '@/navigation/routeParams';

/** Runs when the screen is focused again, but not when it opens. */
export function useOnReturn(onReturn: () => void) {
  const navigation = useAppNavigation();
  const handleReturn = useEffectEvent(onReturn);

  useEffect(() => {
    // Belongs to this subscription: a new navigation object starts again at false. Once true it
    // stays so, and each later focus calls back.
    let wasLeft = false;
    const listeners = [
      navigation.addListener('blur', () => {
        wasLeft = true;
      }),
      navigation.addListener('focus', () => {
        if (wasLeft) {
          handleReturn();
        }
      }),
    ];
    return () => listeners.forEach(remove => remove());
  }, [navigation]);
}
