import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const authScreens: ScreenTable = {
  [ScreenRoutes.Login]: lazyScreen(async () => (await import('./LoginScreen/LoginScreen')).LoginScreen),
};
