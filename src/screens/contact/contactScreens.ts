import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const contactScreens = {
  [ScreenRoutes.ContactScreen]: lazyScreen(
    async () => (await import('./ContactScreen/ContactScreen')).ContactScreen,
  ),
  [ScreenRoutes.TeleSalesScreen]: lazyScreen(
    async () => (await import('./TeleSalesScreen/TeleSalesScreen')).TeleSalesScreen,
  ),
} satisfies ScreenTable;
