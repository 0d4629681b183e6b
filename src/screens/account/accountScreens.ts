import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const accountScreens: ScreenTable = {
  [ScreenRoutes.MyAccount]: lazyScreen(
    async () => (await import('./MyAccountScreen/MyAccountScreen')).MyAccountScreen,
  ),
  [ScreenRoutes.MyAddresses]: lazyScreen(async () => (await import('./MyAddresses/MyAddresses')).MyAddresses),
  [ScreenRoutes.PayUCards]: lazyScreen(
    async () => (await import('./PayUCardsScreen/PayUCardsScreen')).PayUCardsScreen,
  ),
};
