/*
 * Ties the favourites route to its screen, whose module is imported by the loader when needed.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const favouritesScreens = {
  [ScreenRoutes.Favourites]: lazyScreen(
    async () => (await import('./FavouritesScreen/FavouritesScreen')).FavouritesScreen,
  ),
} satisfies ScreenTable;
