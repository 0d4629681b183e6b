import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const profileScreens: ScreenTable = {
  [ScreenRoutes.MyAccountInformation]: lazyScreen(
    async () => (await import('./MyAccountInformation/MyAccountInformation')).MyAccountInformation,
  ),
};
