import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const programsScreens = {
  [ScreenRoutes.BuyBackScreen]: lazyScreen(
    async () => (await import('./BuyBackScreen/BuyBackScreen')).BuyBackScreen,
  ),
  [ScreenRoutes.BuyGiftCardScreen]: lazyScreen(
    async () => (await import('./BuyGiftCardScreen/BuyGiftCardScreen')).BuyGiftCardScreen,
  ),
  [ScreenRoutes.CompareScreen]: lazyScreen(
    async () => (await import('./CompareScreen/CompareScreen')).CompareScreen,
  ),
  [ScreenRoutes.Favourites]: lazyScreen(
    async () => (await import('./FavouritesScreen/FavouritesScreen')).FavouritesScreen,
  ),
  [ScreenRoutes.ResealedProductsScreen]: lazyScreen(
    async () => (await import('./ResealedProductsScreen/ResealedProductsScreen')).ResealedProductsScreen,
  ),
  [ScreenRoutes.ResealedListingScreen]: lazyScreen(
    async () => (await import('./ResealedListingScreen/ResealedListingScreen')).ResealedListingScreen,
  ),
} satisfies ScreenTable;
