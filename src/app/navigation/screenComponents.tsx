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
import {contactScreens} from '@/screens/contact/contactScreens';
import {contentScreens} from '@/screens/content/contentScreens';
import {notificationsScreens} from '@/screens/notifications/notificationsScreens';
import {ordersScreens} from '@/screens/orders/ordersScreens';
import {productScreens} from '@/screens/product/productScreens';
import {profileScreens} from '@/screens/profile/profileScreens';
import {programsScreens} from '@/screens/programs/programsScreens';
import {reviewsScreens} from '@/screens/reviews/reviewsScreens';
import {storesScreens} from '@/screens/stores/storesScreens';
import {HomeScreen} from '@/screens/home/HomeScreen/HomeScreen';

import {Maintenance} from '../gates/Maintenance';

/** The navigator of the tabs is no screen of its own. */
type ShownRoute = Exclude<ScreenRoute, typeof ScreenRoutes.Tab | (typeof UNUSED_ROUTES)[number]>;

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
  ...programsScreens,
  ...reviewsScreens,
  ...storesScreens,
};

export const screenComponent = (route: ScreenRoute): ComponentType => screens[route as ShownRoute];
