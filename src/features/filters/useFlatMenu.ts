import {useEffect} from 'react';

import {useAppNavigation} from '@/navigation/routeParams';
import {setFlatMenu, unsetFlatMenu} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** Removes the tab bar's rounded corners while the screen is focused, for screens with a bar directly above it. */
export function useFlatMenu() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  useEffect(() => {
    const flatten = () => dispatch(setFlatMenu());
    const restore = () => dispatch(unsetFlatMenu());
    if (navigation.isFocused()) {
      flatten();
    }
    // The blur event of the previous screen comes before the focus event of the next one.
    const listeners = [navigation.addListener('blur', restore), navigation.addListener('focus', flatten)];
    return () => {
      listeners.forEach(remove => remove());
      restore();
    };
  }, [navigation, dispatch]);
}
