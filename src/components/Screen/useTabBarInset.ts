import {TabBarLayoutContext} from '@react-navigation/bottom-tabs';
import {use} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BOTTOM_TABS_HEIGHT} from '@/constants/constants';

/** What the tab bar, which lies over its screens, and the device cover at the bottom of a screen. */
export function useTabBarInset(isTabBarHidden = false): number {
  const {bottom} = useSafeAreaInsets();
  const isInTab = use(TabBarLayoutContext) !== undefined;
  return bottom + (isInTab && !isTabBarHidden ? BOTTOM_TABS_HEIGHT : 0);
}
