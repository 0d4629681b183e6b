import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const profileScreens = {
  [ScreenRoutes.MyAccountInformation]: lazyScreen(
    async () => (await import('./MyAccountInformation/MyAccountInformation')).MyAccountInformation,
  ),
  [ScreenRoutes.TokenConfirmationScreen]: lazyScreen(
    async () => (await import('./actionTokens/TokenConfirmationScreen')).TokenConfirmationScreen,
  ),
  [ScreenRoutes.DeleteConfirmationScreen]: lazyScreen(
    async () => (await import('./actionTokens/DeleteConfirmationScreen')).DeleteConfirmationScreen,
  ),
  [ScreenRoutes.SecurityScreen]: lazyScreen(
    async () => (await import('./SecurityScreen/SecurityScreen')).SecurityScreen,
  ),
  [ScreenRoutes.UnsubscribedScreen]: lazyScreen(
    async () => (await import('./UnsubscribedScreen/UnsubscribedScreen')).UnsubscribedScreen,
  ),
} satisfies ScreenTable;
