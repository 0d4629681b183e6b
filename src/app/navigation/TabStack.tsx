import {createNativeStackNavigator} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';

import {useFeatureFlag} from '@/config/featureFlags';
import {ScreenRoutes, TabRoutes, type ScreenRoute, type TabRoute} from '@/navigation/routes';
import {cartScreen, COMMON_SCREENS, TAB_SCREENS} from '@/navigation/tabScreens';

import {screenComponent} from './screenComponents';
import {screenLayout} from './screenLayout';
import {COMMON_SCREEN_OPTIONS, mapParamsToScreenOptions, restoreTransition} from './stackOptions';

const Stack = createNativeStackNavigator();

const opensWithoutTransition = (tab: TabRoute, route: ScreenRoute) =>
  route === ScreenRoutes.PromotionsScreen ||
  (route === ScreenRoutes.Products && tab !== TabRoutes.MyAccountTab);

function registration(tab: TabRoute, route: ScreenRoute, prefix?: string) {
  const isCommon = prefix !== undefined;
  return (
    <Stack.Screen
      key={isCommon ? `${prefix}_${route}` : route}
      name={route}
      component={screenComponent(route)}
      {...(opensWithoutTransition(tab, route)
        ? {options: ({route: opened}) => mapParamsToScreenOptions(opened), listeners: restoreTransition}
        : {options: COMMON_SCREEN_OPTIONS[route]})}
    />
  );
}

/** The screens that exist in every tab. */
const getCommon = (tab: TabRoute, prefix: string) =>
  COMMON_SCREENS.map(route => registration(tab, route, prefix));

function tabStack(tab: TabRoute, prefix: string): ComponentType {
  function TabStack() {
    const isOldCart = useFeatureFlag().getFeatureFlagValue('oldCart');
    const unusedCartScreen = cartScreen(!isOldCart);
    const ownScreens = TAB_SCREENS[tab].filter(route => route !== unusedCartScreen);
    return (
      <Stack.Navigator
        initialRouteName={ownScreens[0]}
        screenOptions={{headerShown: false}}
        screenLayout={screenLayout}
      >
        {ownScreens.map(route => registration(tab, route))}
        {getCommon(tab, prefix)}
      </Stack.Navigator>
    );
  }
  return TabStack;
}

export const HomeStackScreen = tabStack(TabRoutes.HomeTab, 'home');
export const ProductsStackScreen = tabStack(TabRoutes.ProductsTab, 'products');
export const BasketStackScreen = tabStack(TabRoutes.BasketTab, 'cart');
export const FavouritesStackScreen = tabStack(TabRoutes.FavoritesTab, 'favourite');
export const AccountStackScreen = tabStack(TabRoutes.MyAccountTab, 'account');
