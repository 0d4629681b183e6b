import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';

import {setFlatMenu, unsetFlatMenu} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** When one such screen opens another, the new one gains the focus before the old one loses it. */
const focusedScreens = new Set<object>();

/** Removes the tab bar's rounded corners while the screen is focused, for screens with a bar directly above it. */
export function useFlatMenu() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      const screen = {};
      focusedScreens.add(screen);
      dispatch(setFlatMenu());
      return () => {
        focusedScreens.delete(screen);
        if (focusedScreens.size === 0) {
          dispatch(unsetFlatMenu());
        }
      };
    }, [dispatch]),
  );
}
