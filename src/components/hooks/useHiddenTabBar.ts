import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';

import {displayTabNavigator, hideTabNavigator} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** Hides the tab bar while the screen is in front. */
export function useHiddenTabBar() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(hideTabNavigator());
      return () => {
        dispatch(displayTabNavigator());
      };
    }, [dispatch]),
  );
}
