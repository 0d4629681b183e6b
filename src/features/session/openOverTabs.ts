import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';

/** Resets the navigation to the tabs with one screen above them. */
export function openOverTabs(route: ScreenRoute) {
  if (navigationRef.isReady()) {
    navigationRef.reset({index: 1, routes: [{name: ScreenRoutes.Tab}, {name: route}]});
  }
}
