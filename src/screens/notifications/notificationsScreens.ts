/*
 * Registers the notifications screen lazily: its module is imported only when the loader function
 * runs.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const notificationsScreens = {
  [ScreenRoutes.NotificationsScreen]: lazyScreen(
    async () => (await import('./NotificationsScreen/NotificationsScreen')).NotificationsScreen,
  ),
} satisfies ScreenTable;
