import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch} from 'react-redux';

import {displayTabNavigator, hideTabNavigator} from '@/state/general/actions';

/** Hides the tab bar while the screen is in front. */
export function useHiddenTabBar() {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(hideTabNavigator());
      return () => {
        dispatch(displayTabNavigator());
      };
    }, [dispatch]),
  );
}
