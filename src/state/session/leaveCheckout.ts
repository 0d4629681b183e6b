import {navigationRef, openCart} from '@/navigation/navigate';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';

const CHECKOUT_STEPS: readonly string[] = [
  ScreenRoutes.CartAuthScreen,
  ScreenRoutes.CartConsultantAuthScreen,
  ScreenRoutes.CartDeliveryScreen,
  ScreenRoutes.CartBillingScreen,
  ScreenRoutes.CartPaymentMethodsScreen,
  ScreenRoutes.CartSummaryScreen,
  ScreenRoutes.DeliveryScreen,
  ScreenRoutes.BillingScreen,
  ScreenRoutes.CheckoutStep4,
  ScreenRoutes.CheckoutStep5,
] satisfies ScreenRoute[];

/**
 * Every step of the checkout stands on the cart and the addresses of whoever began it. Without them the way on starts
 * at the cart. A new password, which ends the session as well, has its own way on.
 */
export function leaveCheckout() {
  const routes = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];
  const isSettingPassword = routes.at(-1)?.name === ScreenRoutes.RecoverPassword;
  if (!isSettingPassword && routes.some(({name}) => CHECKOUT_STEPS.includes(name))) {
    openCart();
  }
}
