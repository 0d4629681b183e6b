/*
 * Draws the bottom tab bar and mounts one stack for each tab. The `TABS` table supplies route,
 * stack, label and icon, and the navigator turns it into screens in the same order, so its first
 * entry is also the tab to which Back leads on phones. Flags from the store and the theme, with
 * the safe-area insets, decide for each route how the bar looks and whether it shows at all. A
 * press on a tab first passes the double-tap guard, which may cancel it.
 */
import {
  BottomTabBar,
  createBottomTabNavigator,
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import {PlatformPressable} from '@react-navigation/elements';
import {getFocusedRouteNameFromRoute, type ParamListBase, type RouteProp} from '@react-navigation/native';
import type {ComponentType, ReactNode} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {t} from '@/i18n';
import {TabRoutes, type ScreenRoute, type TabRoute} from '@/navigation/routes';
import {AccountStackWihtoutTabScreen} from '@/navigation/tabScreens';
import {AccountTabIcon} from '@/screens/account/AccountTabIcon/AccountTabIcon';
import {CartTabIcon} from '@/screens/cart/CartTabIcon/CartTabIcon';
import {FavouriteTabIcon} from '@/screens/favourites/FavouriteTabIcon/FavouriteTabIcon';
import {getIsFlatMenu, getTabNavigatorState} from '@/state/selectors';
import {activeOpacity, isIOS} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {getTabBarOptions} from './getTabBarOptions';
import {
  AccountStackScreen,
  BasketStackScreen,
  FavouritesStackScreen,
  HomeStackScreen,
  ProductsStackScreen,
} from './TabStack';
import {useDoubleTapGuard} from './useDoubleTapGuard';

const Tabs = createBottomTabNavigator();

/** On phones Back goes from any tab to the first one; in browsers, to the previous page. */
const BACK_BEHAVIOR = Platform.OS === 'web' ? 'fullHistory' : 'firstRoute';

type TabIconProps = {focused: boolean; isKelda: boolean};

/**
 * This is a component because `useTheme` is a hook and the `icon` functions in `TABS` are plain
 * functions. A focused icon takes the same palette key as the focused label in `getTabBarOptions`,
 * so change both together.
 */
function DrawnTabIcon({focused, icon: Icon}: {focused: boolean; icon: ComponentType<{fill?: string}>}) {
  const {colors, isKelda, roles} = useTheme();
  const focusedColor = isKelda ? colors.slate_400 : colors.primaryColor;
  return <Icon fill={focused ? focusedColor : roles.text} />;
}

/**
 * The labels are translated once, when this module is evaluated. The translations must be ready by
 * then, and a later change of language doesn't reach them.
 */
const TABS: {
  name: TabRoute;
  stack: ComponentType;
  label: string;
  icon: (props: TabIconProps) => ReactNode;
}[] = [
  {
    name: TabRoutes.HomeTab,
    stack: HomeStackScreen,
    label: t('navigationBar:home'),
    icon: ({focused}) => <DrawnTabIcon focused={focused} icon={Icons.Home} />,
  },
  {
    name: TabRoutes.ProductsTab,
    stack: ProductsStackScreen,
    label: t('navigationBar:products'),
    icon: ({focused}) => <DrawnTabIcon focused={focused} icon={Icons.Menu} />,
  },
  {
    name: TabRoutes.BasketTab,
    stack: BasketStackScreen,
    label: t('navigationBar:basket'),
    icon: props => <CartTabIcon {...props} />,
  },
  {
    name: TabRoutes.FavoritesTab,
    stack: FavouritesStackScreen,
    label: t('navigationBar:favourites'),
    icon: props => <FavouriteTabIcon {...props} />,
  },
  {
    name: TabRoutes.MyAccountTab,
    stack: AccountStackScreen,
    label: t('navigationBar:myAccount'),
    icon: ({focused}) => <AccountTabIcon focused={focused} />,
  },
];

/** A tab button that fades while pressed, without the default padding, which doesn't fit into the bar. */
function TabButton({style, ...props}: BottomTabBarButtonProps) {
  // Later styles win, so the zero padding must follow `style`, and `style` must follow the spread
  // props.
  return <PlatformPressable {...props} pressOpacity={activeOpacity} style={[style, {padding: 0}]} />;
}

/**
 * Only the account stack can cover the bar from within. `getFocusedRouteNameFromRoute` gives
 * undefined while the nested stack has neither state nor a `screen` parameter, as before the tab
 * is first opened; the bar then stays.
 */
function coversTabBar(route: RouteProp<ParamListBase>): boolean {
  const front = getFocusedRouteNameFromRoute(route) as ScreenRoute | undefined;
  return route.name === TabRoutes.MyAccountTab && !!front && AccountStackWihtoutTabScreen.includes(front);
}

/** The five tabs, each with its own stack. */
export function TabsNavigation() {
  const insets = useSafeAreaInsets();
  const {isDark, isTablet, isKelda} = useTheme();
  const isFlatMenu = useSelector(getIsFlatMenu);
  const displayTabNavigator = useSelector(getTabNavigatorState);
  // When the flag turns from false to true, the guard notes the time. If that was at 1000 ms, a
  // press at 1250 is cancelled and one at 1400 goes through.
  const doubleTapGuard = useDoubleTapGuard(displayTabNavigator);

  // Has to be computed per route on each render: a push inside the account stack changes the
  // result of `coversTabBar` without changing the tab.
  const tabOptions = (route: RouteProp<ParamListBase>): BottomTabNavigationOptions =>
    getTabBarOptions(insets, isFlatMenu, displayTabNavigator, coversTabBar(route), isDark, isTablet, isKelda);

  return (
    <Tabs.Navigator
      backBehavior={BACK_BEHAVIOR}
      safeAreaInsets={{bottom: 10}}
      screenListeners={doubleTapGuard}
      tabBar={props => (
        <View role="navigation" style={styles.landmark}>
          <BottomTabBar {...props} />
        </View>
      )}
      screenOptions={({route}) => tabOptions(route)}
    >
      {TABS.map(({name, stack, label, icon}) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={stack}
          options={{
            tabBarLabel: label,
            // On iPhones the default is in English. Browsers read the label with the icon's number.
            tabBarAccessibilityLabel: isIOS ? label : undefined,
            tabBarButtonTestID: name,
            tabBarButton: TabButton,
            // The colour and size that the navigator also offers are dropped, as the icons here
            // choose their own.
            tabBarIcon: ({focused}) => icon({focused, isKelda}),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}

// Has no box of its own, so that the bar is placed in the navigator.
const styles = StyleSheet.create({landmark: {display: 'contents'}});
