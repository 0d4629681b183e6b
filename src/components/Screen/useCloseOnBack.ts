import {NavigationContext} from '@react-navigation/native';
import {use, useEffect, useEffectEvent} from 'react';

import {hardwareBack} from '@/platform/hardwareBack';

/**
 * While something is open above the screen, the back button closes it instead of the screen. It closes too when the
 * browser's Forward or a notification opens another screen, above which it would stay.
 */
export function useCloseOnBack(isOpen: boolean, close: () => void) {
  const navigation = use(NavigationContext);
  const closeIt = useEffectEvent(() => {
    close();
    return true;
  });
  useEffect(() => {
    if (isOpen) {
      return hardwareBack.subscribe(() => closeIt());
    }
  }, [isOpen]);
  useEffect(() => {
    if (isOpen) {
      return navigation?.addListener('blur', () => void closeIt());
    }
  }, [isOpen, navigation]);
}
