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
 * Opens the cart if a step of the checkout is open: the steps show the cart and the addresses of the customer who has
 * just been signed out. Not on the screen for a new password, which signs the customer out and then opens the sign-in.
 */
export function leaveCheckout() {
  const routes = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];
  const isSettingPassword = routes.at(-1)?.name === ScreenRoutes.RecoverPassword;
  if (!isSettingPassword && routes.some(({name}) => CHECKOUT_STEPS.includes(name))) {
    openCart();
  }
}
