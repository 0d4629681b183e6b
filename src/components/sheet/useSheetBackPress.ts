import {useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';

/** While a sheet is shown, Back closes it and leaves the screen beneath where it is. */
export function useSheetBackPress(isPresented: boolean, dismiss: () => void) {
  const closeSheet = useEffectEvent(() => {
    dismiss();
    return true;
  });
  useEffect(() => {
    if (!isPresented) {
      return;
    }
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => closeSheet());
    return () => subscription.remove();
  }, [isPresented]);
}
