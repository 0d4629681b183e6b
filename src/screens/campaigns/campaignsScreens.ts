/*
 * Maps the campaign routes to their screens, whose modules are imported on demand.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

/**
 * Each loader picks the named export of its module. `satisfies` checks the table but keeps its
 * exact keys in the type.
 */
export const campaignsScreens = {
  [ScreenRoutes.PromotionsScreen]: lazyScreen(
    async () => (await import('./PromotionsScreen/NewPromotionsScreen')).NewPromotionsScreen,
  ),
  [ScreenRoutes.ShopInShopScreen]: lazyScreen(
    async () => (await import('./ShopInShopScreen/ShopInShop')).ShopInShop,
  ),
  [ScreenRoutes.ShopInShopCategoryScreen]: lazyScreen(
    async () => (await import('./ShopInShopCategoryScreen/ShopInShopCategory')).ShopInShopCategory,
  ),
} satisfies ScreenTable;
