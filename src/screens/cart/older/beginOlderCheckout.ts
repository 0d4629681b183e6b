import {currentCart} from '@/features/cart/model/currentCart';
import {isBelowMinimumOrder} from '@/features/checkout/isBelowMinimumOrder';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {updateCartStart} from '@/state/cart/actions';
import {getAuthInfoState} from '@/state/selectors';
import {store} from '@/state/store';

/** Opens the billing step for customers, and the identification screen for guests. */
export function beginOlderCheckout() {
  const cart = currentCart();
  if (!cart || isBelowMinimumOrder(cart)) {
    return;
  }
  if (getAuthInfoState(store.getState())) {
    store.dispatch(updateCartStart());
    navigateTo(ScreenRoutes.BillingScreen);
  } else {
    navigateTo(ScreenRoutes.CartAuthScreen);
  }
}
