import {TabBarLayoutContext} from '@react-navigation/bottom-tabs';
import {use} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BOTTOM_TABS_HEIGHT} from '@/constants/constants';

/** Height of the tab bar, which overlaps the screen, plus the bottom safe-area inset. */
export function useTabBarInset(isTabBarHidden = false): number {
  const {bottom} = useSafeAreaInsets();
  const isInTab = use(TabBarLayoutContext) !== undefined;
  return bottom + (isInTab && !isTabBarHidden ? BOTTOM_TABS_HEIGHT : 0);
}
