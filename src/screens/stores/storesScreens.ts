import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const storesScreens: ScreenTable = {
  [ScreenRoutes.StoresWrapper]: lazyScreen(
    async () => (await import('./StoresWrapper/StoresWrapper')).StoresWrapper,
  ),
  [ScreenRoutes.ShopsListScreen]: lazyScreen(
    async () => (await import('./ShopsListScreen/ShopsListScreen')).ShopsListScreen,
  ),
};
