import type {NavigationState} from '@react-navigation/native';

import {navigationRef} from '@/navigation/navigate';
import type {RouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {finishOrder} from '@/state/cart/actions';
import {store} from '@/state/store';

/** Replaces the checkout by the confirmation, so that Back can't return to it, and allows the next order. */
export function confirmOrder(confirmation: RouteParams['CartConfirmationScreen']) {
  if (navigationRef.isReady()) {
    // As a new state of the same stack it takes the checkout's steps out of the browser's history, too.
    navigationRef.reset({
      ...navigationRef.getRootState(),
      index: 1,
      routes: [{name: ScreenRoutes.Tab}, {name: ScreenRoutes.CartConfirmationScreen, params: confirmation}],
    } as NavigationState);
  }
  store.dispatch(finishOrder());
}
