import {useEffect} from 'react';

import {useAppNavigation} from '@/navigation/routeParams';
import {setFlatMenu, unsetFlatMenu} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** Draws the tab bar flat while the screen is in front, so that a bar of the screen's own can stand on it. */
export function useFlatMenu() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  useEffect(() => {
    const flatten = () => dispatch(setFlatMenu());
    const restore = () => dispatch(unsetFlatMenu());
    if (navigation.isFocused()) {
      flatten();
    }
    // The screen that is left hears of it first, so the one in front has the last word.
    const listeners = [navigation.addListener('blur', restore), navigation.addListener('focus', flatten)];
    return () => {
      listeners.forEach(remove => remove());
      restore();
    };
  }, [navigation, dispatch]);
}
