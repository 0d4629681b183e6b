import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';

import {hideTabBar} from '@/navigation/tabBar';

/** Hides the tab bar while the screen is focused. */
export function useHiddenTabBar(isHidden = true) {
  useFocusEffect(useCallback(() => (isHidden ? hideTabBar() : undefined), [isHidden]));
}
