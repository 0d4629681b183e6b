import {useEffect, useEffectEvent} from 'react';

import {hardwareBack} from '@/platform/hardwareBack';

/** While a sheet is shown, Back closes it and leaves the screen beneath where it is. */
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
