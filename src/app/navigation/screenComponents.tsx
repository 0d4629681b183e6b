/*
 * Gathers the screens of all features into one table from route name to component. Each feature
 * folder brings a map of its own screens, and these are spread into a single record. The record's
 * type demands a component for every route except the tab navigator and the unused ones, so a
 * route that no map covers is a compile error. Whoever needs a screen asks by its route and
 * doesn't have to know its folder.
 */
import type {ComponentType} from 'react';

import {lazyScreen} from '@/components/Screen/lazyScreen';
import {ScreenRoutes, type ScreenRoute, type UNUSED_ROUTES} from '@/navigation/routes';
import {accountScreens} from '@/screens/account/accountScreens';
import {afterSalesScreens} from '@/screens/afterSales/afterSalesScreens';
import {authScreens} from '@/screens/auth/authScreens';
import {campaignsScreens} from '@/screens/campaigns/campaignsScreens';
import {cartScreens} from '@/screens/cart/cartScreens';
import {catalogScreens} from '@/screens/catalog/catalogScreens';
import {checkoutScreens, olderCheckoutScreens} from '@/screens/checkout/checkoutScreens';
import {comparisonScreens} from '@/screens/comparison/comparisonScreens';
import {contactScreens} from '@/screens/contact/contactScreens';
import {contentScreens} from '@/screens/content/contentScreens';
import {favouritesScreens} from '@/screens/favourites/favouritesScreens';
import {giftCardScreens} from '@/screens/giftCard/giftCardScreens';
import {HomeScreen} from '@/screens/home/HomeScreen/HomeScreen';
import {notificationsScreens} from '@/screens/notifications/notificationsScreens';
import {openBoxScreens} from '@/screens/openBox/openBoxScreens';
import {ordersScreens} from '@/screens/orders/ordersScreens';
import {productScreens} from '@/screens/product/productScreens';
import {profileScreens} from '@/screens/profile/profileScreens';
import {reviewsScreens} from '@/screens/reviews/reviewsScreens';
import {storesScreens} from '@/screens/stores/storesScreens';
import {tradeInScreens} from '@/screens/tradeIn/tradeInScreens';

import {Maintenance} from '../gates/Maintenance';

/** The navigator of the tabs is no screen of its own. */
type ShownRoute = Exclude<ScreenRoute, typeof ScreenRoutes.Tab | (typeof UNUSED_ROUTES)[number]>;

/**
 * If two maps held the same route, the later spread would win without a type error. The `import()`
 * of the welcome screen sits inside a function, so its module is read when that function is
 * called, not with this table.
 */
const screens: Record<ShownRoute, ComponentType> = {
  [ScreenRoutes.Welcome]: lazyScreen(
    async () => (await import('@/screens/welcome/WelcomeScreen/WelcomeScreen')).WelcomeScreen,
  ),
  [ScreenRoutes.MaintenanceScreen]: Maintenance,
  // Home isn't loaded lazily, because nearly every start opens it.
  [ScreenRoutes.Home]: HomeScreen,
  ...accountScreens,
  ...afterSalesScreens,
  ...authScreens,
  ...campaignsScreens,
  ...cartScreens,
  ...catalogScreens,
  ...checkoutScreens,
  ...olderCheckoutScreens,
  ...contactScreens,
  ...contentScreens,
  ...notificationsScreens,
  ...ordersScreens,
  ...productScreens,
  ...profileScreens,
  ...favouritesScreens,
  ...comparisonScreens,
  ...giftCardScreens,
  ...openBoxScreens,
  ...tradeInScreens,
  ...reviewsScreens,
  ...storesScreens,
};

/**
 * The cast accepts any route, so the compiler doesn't check that the table has an entry for it:
 * pass only routes that have a screen.
 */
export const screenComponent = (route: ScreenRoute): ComponentType => screens[route as ShownRoute];
