import {useEffect, useEffectEvent} from 'react';

import {hardwareBack} from '@/platform/hardwareBack';

/** While something is open above the screen, the back button closes it instead of the screen. */
export function useCloseOnBack(isOpen: boolean, close: () => void) {
  const closeIt = useEffectEvent(() => {
    close();
    return true;
  });
  useEffect(() => {
    if (isOpen) {
      return hardwareBack.subscribe(() => closeIt());
    }
  }, [isOpen]);
}
