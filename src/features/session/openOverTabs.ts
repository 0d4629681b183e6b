import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';

/** Starts over, with one screen above the tabs. */
export function openOverTabs(route: ScreenRoute) {
  if (navigationRef.isReady()) {
    navigationRef.reset({index: 1, routes: [{name: ScreenRoutes.Tab}, {name: route}]});
  }
}
