/*
 * Maps route names to the screens of the current and the older checkout. Each entry gives
 * lazyScreen a function that imports the screen's module and picks the component out of it, so the
 * module isn't loaded just because this table is. The check with satisfies holds both tables to
 * ScreenTable but keeps their exact keys in the type.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

/**
 * The import paths are written out in each entry because the bundler has to find them without
 * running the code; a shared helper that takes the path as an argument wouldn't work. Each
 * component is a named export, so renaming one means changing its entry too.
 */
export const checkoutScreens = {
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
} satisfies ScreenTable;

/** The steps that follow the older cart. */
export const olderCheckoutScreens = {
  [ScreenRoutes.BillingScreen]: lazyScreen(async () => (await import('./older/BillingScreen')).BillingScreen),
  [ScreenRoutes.DeliveryScreen]: lazyScreen(
    async () => (await import('./older/DeliveryScreen')).DeliveryScreen,
  ),
  [ScreenRoutes.CheckoutStep4]: lazyScreen(async () => (await import('./older/CheckoutStep4')).CheckoutStep4),
  [ScreenRoutes.CheckoutStep5]: lazyScreen(async () => (await import('./older/CheckoutStep5')).CheckoutStep5),
} satisfies ScreenTable;
