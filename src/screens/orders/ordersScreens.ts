/*
 * Maps the order routes to screens whose modules are imported on demand; satisfies checks the
 * table's shape yet keeps its exact keys in the type.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const ordersScreens = {
  [ScreenRoutes.MyOrdersScreen]: lazyScreen(
    async () => (await import('./MyOrdersScreen/MyOrdersScreen')).MyOrdersScreen,
  ),
  [ScreenRoutes.OrderDetailsScreen]: lazyScreen(
    async () => (await import('./OrderDetailsScreen/OrderDetailsScreen')).OrderDetailsScreen,
  ),
  [ScreenRoutes.OfflineOrderDetailsScreen]: lazyScreen(
    async () =>
      (await import('./OfflineOrderDetailsScreen/OfflineOrderDetailsScreen')).OfflineOrderDetailsScreen,
  ),
} satisfies ScreenTable;
