import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const productScreens: ScreenTable = {
  [ScreenRoutes.Product]: lazyScreen(
    async () => (await import('./ProductScreen/ProductScreen')).ProductScreen,
  ),
};
