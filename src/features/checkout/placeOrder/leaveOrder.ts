import {Platform} from 'react-native';

import {navigationRef, openTab} from '@/navigation/navigate';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';

const FIRST_SCREENS = {
  [TabRoutes.HomeTab]: ScreenRoutes.Home,
  [TabRoutes.MyAccountTab]: ScreenRoutes.MyAccount,
} as const;

/** Opens a tab from the last screen of an order. */
export function leaveOrder(tab: keyof typeof FIRST_SCREENS) {
  if (Platform.OS === 'web') {
    // Opening the tab would make the browser go back to an earlier visit of it, often the first page, from which Back
    // leaves the shop. A new state replaces the present page instead.
    navigationRef.reset({routes: [{name: ScreenRoutes.Tab, state: {routes: [{name: tab}]}}]});
  } else {
    openTab(tab, FIRST_SCREENS[tab]);
  }
}
