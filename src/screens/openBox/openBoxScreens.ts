/*
 * Maps the two open-box routes to lazy screens, whose modules are imported only when their loader
 * runs; each loader picks the named export.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const openBoxScreens = {
  [ScreenRoutes.ResealedProductsScreen]: lazyScreen(
    async () => (await import('./ResealedProductsScreen/ResealedProductsScreen')).ResealedProductsScreen,
  ),
  [ScreenRoutes.ResealedListingScreen]: lazyScreen(
    async () => (await import('./ResealedListingScreen/ResealedListingScreen')).ResealedListingScreen,
  ),
} satisfies ScreenTable;
