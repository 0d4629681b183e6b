import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const checkoutScreens: ScreenTable = {
  [ScreenRoutes.CartDeliveryScreen]: lazyScreen(
    async () => (await import('./CartDeliveryScreen/CartDeliveryScreen')).CartDeliveryScreen,
  ),
  [ScreenRoutes.CartBillingScreen]: lazyScreen(
    async () => (await import('./CartBillingScreen/CartBillingScreen')).CartBillingScreen,
  ),
  [ScreenRoutes.CartPaymentMethodsScreen]: lazyScreen(
    async () =>
      (await import('./CartPaymentMethodsScreen/CartPaymentMethodsScreen')).CartPaymentMethodsScreen,
  ),
  [ScreenRoutes.CartSummaryScreen]: lazyScreen(
    async () => (await import('./CartSummaryScreen/CartSummaryScreen')).CartSummaryScreen,
  ),
  [ScreenRoutes.CartConfirmationScreen]: lazyScreen(
    async () => (await import('./CartConfirmationScreen/CartConfirmationScreen')).CartConfirmationScreen,
  ),
  [ScreenRoutes.UnfinishedPaymentScreen]: lazyScreen(
    async () => (await import('./UnfinishedPaymentScreen/UnfinishedPaymentScreen')).UnfinishedPaymentScreen,
  ),
  [ScreenRoutes.AdyenRetryPaymentScreen]: lazyScreen(
    async () => (await import('./AdyenRetryPaymentScreen/AdyenRetryPaymentScreen')).AdyenRetryPaymentScreen,
  ),
};
