import type {ComponentType} from 'react';

import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';
import {accountScreens} from '@/screens/account/accountScreens';
import {authScreens} from '@/screens/auth/authScreens';
import {cartScreens} from '@/screens/cart/cartScreens';
import {catalogScreens} from '@/screens/catalog/catalogScreens';
import {checkoutScreens} from '@/screens/checkout/checkoutScreens';
import {contentScreens} from '@/screens/content/contentScreens';
import {productScreens} from '@/screens/product/productScreens';
import {programsScreens} from '@/screens/programs/programsScreens';
import {reviewsScreens} from '@/screens/reviews/reviewsScreens';
import {storesScreens} from '@/screens/stores/storesScreens';
import {HomeScreen} from '@/screens/home/HomeScreen/HomeScreen';

import {Maintenance} from '../gates/Maintenance';
import {PlaceholderScreen} from './PlaceholderScreen';

const screens: ScreenTable = {
  [ScreenRoutes.Welcome]: lazyScreen(
    async () => (await import('@/screens/welcome/WelcomeScreen/WelcomeScreen')).WelcomeScreen,
  ),
  [ScreenRoutes.MaintenanceScreen]: Maintenance,
  // Home isn't loaded lazily, because nearly every start opens it.
  [ScreenRoutes.Home]: HomeScreen,
  ...accountScreens,
  ...authScreens,
  ...cartScreens,
  ...catalogScreens,
  ...checkoutScreens,
  ...contentScreens,
  ...productScreens,
  ...programsScreens,
  ...reviewsScreens,
  ...storesScreens,
};

export const screenComponent = (route: ScreenRoute): ComponentType => screens[route] ?? PlaceholderScreen;
