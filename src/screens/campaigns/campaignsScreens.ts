import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const campaignsScreens: ScreenTable = {
  [ScreenRoutes.PromotionsScreen]: lazyScreen(
    async () => (await import('./PromotionsScreen/NewPromotionsScreen')).NewPromotionsScreen,
  ),
};
