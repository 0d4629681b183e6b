/*
 * Maps the two cart routes to lazy screens, whose modules are imported only when their loaders
 * run.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const cartScreens = {
  [ScreenRoutes.CartScreen]: lazyScreen(async () => (await import('./CartScreen/CartScreen')).CartScreen),
  [ScreenRoutes.Basket]: lazyScreen(async () => (await import('./older/BasketScreen')).BasketScreen),
} satisfies ScreenTable;
