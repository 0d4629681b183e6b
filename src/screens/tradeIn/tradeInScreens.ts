/*
 * Maps the trade-in route to its screen, whose module is imported on demand.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const tradeInScreens = {
  [ScreenRoutes.BuyBackScreen]: lazyScreen(
    async () => (await import('./BuyBackScreen/BuyBackScreen')).BuyBackScreen,
  ),
} satisfies ScreenTable;
