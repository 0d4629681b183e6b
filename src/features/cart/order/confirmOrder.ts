import {navigationRef} from '@/navigation/navigate';
import type {RouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {finishOrder} from '@/state/cart/actions';
import {store} from '@/state/store';

/** Opens the confirmation in the checkout's place; there is no way back into it. From then on one can order again. */
export function confirmOrder(confirmation: RouteParams['CartConfirmationScreen']) {
  if (navigationRef.isReady()) {
    navigationRef.reset({
      index: 1,
      routes: [{name: ScreenRoutes.Tab}, {name: ScreenRoutes.CartConfirmationScreen, params: confirmation}],
    });
  }
  store.dispatch(finishOrder());
}
