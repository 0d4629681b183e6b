/*
 * Registers the gift card screen under its route, with its module loaded by a dynamic import.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const giftCardScreens = {
  [ScreenRoutes.BuyGiftCardScreen]: lazyScreen(
    async () => (await import('./BuyGiftCardScreen/BuyGiftCardScreen')).BuyGiftCardScreen,
  ),
} satisfies ScreenTable;
