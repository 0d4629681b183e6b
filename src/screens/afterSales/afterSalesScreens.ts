/*
 * Maps the after-sales routes to their screens. Each entry gives lazyScreen a function with its
 * own import(), so a screen's module is asked for when that function runs and not when this table
 * is read. The function then picks the screen's named export from the module.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

/**
 * satisfies checks the entries against ScreenTable but keeps the table's exact keys in its type,
 * which an annotation would widen.
 */
export const afterSalesScreens = {
  [ScreenRoutes.ReturnProductsScreen]: lazyScreen(
    async () => (await import('./ReturnProductsScreen/ReturnProductsScreen')).ReturnProductsScreen,
  ),
  [ScreenRoutes.InitiateRequestDetailsScreen]: lazyScreen(
    async () => (await import('./InitiateRequestDetails/InitiateRequestDetails')).InitiateRequestDetails,
  ),
  [ScreenRoutes.OrderProductsScreen]: lazyScreen(
    async () => (await import('./OrderProductsScreen/OrderProductsScreen')).OrderProductsScreen,
  ),
  [ScreenRoutes.MyServiceListScreen]: lazyScreen(
    async () => (await import('./MyServiceListScreen/MyServiceListScreen')).MyServiceListScreen,
  ),
  [ScreenRoutes.MyServiceDetailsScreen]: lazyScreen(
    async () => (await import('./MyServiceDetailsScreen/MyServiceDetailsScreen')).MyServiceDetailsScreen,
  ),
  [ScreenRoutes.MyServiceFormProductScreen]: lazyScreen(
    async () =>
      (await import('./MyServiceFormProductScreen/MyServiceFormProductScreen')).MyServiceFormProductScreen,
  ),
  [ScreenRoutes.TwoXDifference]: lazyScreen(
    async () => (await import('./TwoXDifference/TwoXDifference')).TwoXDifference,
  ),
} satisfies ScreenTable;
