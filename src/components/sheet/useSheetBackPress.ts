import {useEffect, useEffectEvent} from 'react';

import {hardwareBack} from '@/platform/hardwareBack';

/** While a sheet is open, the back button closes it instead of the screen. */
export function useSheetBackPress(isPresented: boolean, dismiss: () => void) {
  const closeSheet = useEffectEvent(() => {
    dismiss();
    return true;
  });
  useEffect(() => {
    if (isPresented) {
      return hardwareBack.subscribe(() => closeSheet());
    }
  }, [isPresented]);
}
