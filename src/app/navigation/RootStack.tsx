import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';

import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';
import {SCREENS_ABOVE_TABS} from '@/navigation/tabScreens';

import {screenComponent} from './screenComponents';
import {screenLayout} from './screenLayout';
import {COMMON_SCREEN_OPTIONS, mapParamsToScreenOptions, restoreTransition} from './stackOptions';
import {TabsNavigation} from './TabsNavigation';

const Stack = createNativeStackNavigator();

const WITHOUT_SWIPE_BACK: readonly ScreenRoute[] = [
  ScreenRoutes.Welcome,
  ScreenRoutes.MaintenanceScreen,
  ScreenRoutes.UnfinishedPaymentScreen,
  ScreenRoutes.CartConfirmationScreen,
  ScreenRoutes.AdyenRetryPaymentScreen,
];

type StackRoutes = {routes: {key: string; name: string}[]};

/** The confirmation replaces the checkout's screens, directly above the tabs. */
function confirmationOptions(routeKey: string, {routes}: StackRoutes): NativeStackNavigationOptions {
  const beneath = routes[routes.findIndex(route => route.key === routeKey) - 1];
  return {gestureEnabled: false, animation: beneath?.name === ScreenRoutes.Tab ? 'none' : 'default'};
}

export function RootStack() {
  return (
    <Stack.Navigator
      initialRouteName={ScreenRoutes.Tab}
      screenOptions={{headerShown: false}}
      screenLayout={screenLayout}
    >
      {SCREENS_ABOVE_TABS.map(name => (
        <Stack.Screen
          key={name}
          name={name}
          component={name === ScreenRoutes.Tab ? TabsNavigation : screenComponent(name)}
          options={({route, navigation}) =>
            name === ScreenRoutes.CartConfirmationScreen
              ? confirmationOptions(route.key, navigation.getState())
              : {
                  gestureEnabled: !WITHOUT_SWIPE_BACK.includes(name),
                  ...COMMON_SCREEN_OPTIONS[name],
                  ...mapParamsToScreenOptions(route),
                }
          }
          listeners={name === ScreenRoutes.Products ? restoreTransition : undefined}
        />
      ))}
    </Stack.Navigator>
  );
}
