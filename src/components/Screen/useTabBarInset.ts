import {TabBarLayoutContext} from '@react-navigation/bottom-tabs';
import {use} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {tabBarHeight} from '@/navigation/tabBar';

/** Height of the tab bar, which overlaps the screen, plus the bottom safe-area inset. */
export function useTabBarInset(): number {
  const {bottom} = useSafeAreaInsets();
  const isInTab = use(TabBarLayoutContext) !== undefined;
  return isInTab ? tabBarHeight(bottom) : bottom;
}
