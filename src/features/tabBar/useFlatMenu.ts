import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';

import {setFlatMenu, unsetFlatMenu} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** Removes the tab bar's rounded corners while the screen is focused, for screens with a bar directly above it. */
export function useFlatMenu() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(setFlatMenu());
      return () => void dispatch(unsetFlatMenu());
    }, [dispatch]),
  );
}
