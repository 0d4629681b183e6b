/*
 * Merges the campaign and notification screens into one map, so that a single drawFromOddAnswers
 * call covers both. Three screens get fixed slugs as params, the category one with two levels
 * separated by a slash.
 */
import {ScreenRoutes} from '@/navigation/routes';
import {campaignsScreens} from '@/screens/campaigns/campaignsScreens';
import {notificationsScreens} from '@/screens/notifications/notificationsScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(
  {...campaignsScreens, ...notificationsScreens},
  {
    [ScreenRoutes.PromotionsScreen]: {params: {promoSlug: 'vitrina'}},
    [ScreenRoutes.ShopInShopScreen]: {params: {slug: 'auralis'}},
    [ScreenRoutes.ShopInShopCategoryScreen]: {
      params: {mainSlug: 'auralis', categorySlug: 'telefoane-tablete/telefoane'},
    },
  },
);
