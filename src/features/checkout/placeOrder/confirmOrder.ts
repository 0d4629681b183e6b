import {openedPage, paysAgain} from '@/features/content/openedPage';
import {navigationRef} from '@/navigation/navigate';
import type {RouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {finishOrder} from '@/state/cart/actions';
import {setOrderId} from '@/state/general/actions';
import {store} from '@/state/store';

import {presentCustomerId} from './findOrder';
import {forgetOrder, keptOrder, type KeptOrder} from './keptOrder';

type ResultScreen = 'CartConfirmationScreen' | 'UnfinishedPaymentScreen';

/** Replaces the checkout's screens, so that Back can't return to them, and unlocks the order button. */
function openResult(name: ResultScreen, params?: object) {
  const customerId = keptOrder()?.customerId ?? null;
  const present = presentCustomerId();
  if (customerId !== null && present !== null && customerId !== present) {
    // Another customer has signed in meanwhile.
    forgetOrder();
  } else if (navigationRef.isReady()) {
    // Without the present state's key, the confirmation replaces the last step in the browser's history. Otherwise the
    // browser would go back to an earlier page with the same address, and Forward would reopen the checkout.
    navigationRef.reset({index: 1, routes: [{name: ScreenRoutes.Tab}, {name, params}]});
  }
  // Without a navigator, such as during maintenance, the order stays kept, and is shown once the shop is open again.
  store.dispatch(finishOrder());
}

/** Opens the confirmation of an order that was just placed. */
export const confirmOrder = (confirmation: RouteParams['CartConfirmationScreen']) =>
  openResult(ScreenRoutes.CartConfirmationScreen, {
    ...confirmation,
    isCustomersOrder: (keptOrder()?.customerId ?? null) !== null,
  });

/** Shows a placed order that isn't paid. `isUnclear`: the shop couldn't tell whether it is. */
export function showUnpaidOrder(number: string, isUnclear: boolean) {
  store.dispatch(setOrderId(number));
  openResult(ScreenRoutes.UnfinishedPaymentScreen, {isUnclear});
}

/** Whether an e-mail's link has opened the shop's page or the app's form that pays an order again. */
function isPayingAgain(): boolean {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return (
    route?.name === ScreenRoutes.AdyenRetryPaymentScreen ||
    (route?.name === ScreenRoutes.WebViewScreen && paysAgain(openedPage(route)))
  );
}

/**
 * Shows an order that was placed earlier, and whose payment page or form is gone. One that may be unpaid doesn't cover
 * the screen on which it is being paid again.
 */
export function showKeptOrder({order, isForClient, isUnpaid}: KeptOrder, isUnclear = false) {
  if ((isUnpaid || !order.increment_id) && isPayingAgain()) {
    forgetOrder();
  } else if (isUnpaid && order.increment_id) {
    showUnpaidOrder(order.increment_id, isUnclear);
  } else {
    confirmOrder({order, form_data: null, storeConsultantMode: isForClient});
  }
}
