import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {
  NavigationContainer,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, screen} from '@testing-library/react-native';

import {readLink} from './linkState';
import {
  navigateTo,
  navigationRef,
  openCart,
  openInItsTab,
  openLink,
  openLinkInReach,
  skipToTop,
} from './navigate';
import {ScreenRoutes, UNUSED_ROUTES, type ScreenRoute} from './routes';
import {COMMON_SCREENS, SCREENS_ABOVE_TABS, TAB_SCREENS} from './tabScreens';

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Empty = () => null;

const stacks = Object.entries(TAB_SCREENS).map(([tab, screens]) => {
  const Stack = createNativeStackNavigator();
  const TabStack = () => (
    <Stack.Navigator>
      {[...screens, ...COMMON_SCREENS].map(name => (
        <Stack.Screen key={name} name={name} component={Empty} />
      ))}
    </Stack.Navigator>
  );
  return {tab, TabStack};
});

const TabsNavigation = () => (
  <Tabs.Navigator backBehavior="fullHistory">
    {stacks.map(({tab, TabStack}) => (
      <Tabs.Screen key={tab} name={tab} component={TabStack} />
    ))}
  </Tabs.Navigator>
);

/** The stacks of the focused navigators, from the first screen to the focused one. */
function screensOf(state: NavigationState | PartialState<NavigationState>): string[] {
  const index = state.index ?? state.routes.length - 1;
  const shown = state.type === 'tab' ? [state.routes[index]] : state.routes.slice(0, index + 1);
  const names: string[] = shown.map(({name}) => name);
  const nested = shown.at(-1)?.state;
  return nested ? [...names, ...screensOf(nested)] : names;
}
const openScreens = () => screensOf(navigationRef.getRootState()!);

const follow = (address: string) => act(async () => openLink(readLink(address)!));

const openApp = (firstRoute: PartialState<NavigationState>['routes'][number] = {name: 'Tab'}) =>
  render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{routes: [firstRoute]}}
      onUnhandledAction={openInItsTab}
    >
      <Root.Navigator>
        {SCREENS_ABOVE_TABS.map(name => (
          <Root.Screen key={name} name={name} component={name === 'Tab' ? TabsNavigation : Empty} />
        ))}
      </Root.Navigator>
    </NavigationContainer>,
  );

beforeEach(() => {
  openApp();
});

test('a link opens above what the shopper has open, which is there again on the way back', async () => {
  await follow('/telefoane/cpl/');
  expect(openScreens()).toEqual(['Tab', 'ProductsTab', 'CategoriesScreen', 'SubCategoriesScreen']);
  await follow('/telefon/cpd/A1/');
  await follow('/magazine');
  expect(openScreens()).toEqual(['Tab', 'StoresWrapper']);
  await act(async () => navigationRef.goBack());
  expect(openScreens().slice(2)).toEqual(['CategoriesScreen', 'SubCategoriesScreen', 'ProductScreen']);
});

test('a second product or category opens above the first; the same one is returned to', async () => {
  await follow('/telefoane/cpl/');
  await follow('/telefon/cpd/A1/');
  await follow('/alt-telefon/cpd/B2/');
  await follow('/tablete/cpl/');
  const stack = () => openScreens().slice(2);
  const shown = () => navigationRef.getCurrentRoute()?.params;
  expect(stack()).toEqual([
    'CategoriesScreen',
    'SubCategoriesScreen',
    'ProductScreen',
    'ProductScreen',
    'SubCategoriesScreen',
  ]);
  expect(shown()).toMatchObject({categoryKey: 'tablete'});
  await act(async () => navigationRef.goBack());
  expect(shown()).toMatchObject({productSKU: 'B2'});

  await follow('/un-telefon/cpd/A1/');
  expect(stack()).toEqual(['CategoriesScreen', 'SubCategoriesScreen', 'ProductScreen']);
  expect(shown()).toMatchObject({productSKU: 'A1'});
});

test('a link that arrives on the welcome pages leaves no way back to them', async () => {
  screen.unmount();
  openApp({name: 'WelcomeScreen'});
  await follow('/telefon/cpd/A1/');
  expect(openScreens()).toEqual(['Tab', 'ProductsTab', 'CategoriesScreen', 'ProductScreen']);
});

test('a link into a tab leaves the screens above the tabs, and none is opened twice', async () => {
  await follow('/promo/oferta');
  await act(async () => navigateTo('LoginScreen'));
  await follow('/home');
  expect(openScreens()).toEqual(['Tab', 'HomeTab', 'HomeScreen']);
});

test('the cart opens at the cart, also when its tab was left elsewhere', async () => {
  await follow('/cos-cumparaturi/');
  await act(async () => navigateTo('ProductScreen', {productSKU: 'A1'}));
  expect(openScreens().slice(1)).toEqual(['BasketTab', 'BasketScreen', 'ProductScreen']);
  await follow('/home');
  await follow('/cos-cumparaturi/');
  expect(openScreens().slice(1)).toEqual(['BasketTab', 'BasketScreen']);
  await act(async () => navigateTo('ProductScreen', {productSKU: 'A1'}));
  await act(async () => openCart());
  expect(openScreens().slice(1)).toEqual(['BasketTab', 'BasketScreen']);
});

test('the arrow of a tab in which the app has started leads home', async () => {
  screen.unmount();
  openApp({name: 'Tab', state: {routes: [{name: 'BasketTab'}]}});
  await act(async () => navigationRef.goBack());
  expect(openScreens()).toEqual(['Tab', 'HomeTab', 'HomeScreen']);
});

test('from a screen above the tabs, the saved addresses open above it', async () => {
  await act(async () => navigateTo('StoresWrapper'));
  await act(async () => navigateTo('MyAddresses'));
  expect(openScreens()).toEqual(['Tab', 'StoresWrapper', 'MyAddresses']);
  await follow('/home');
  await act(async () => navigateTo('MyAddresses'));
  expect(openScreens()).toEqual(['Tab', 'MyAccountTab', 'MyAccountScreen', 'MyAddresses']);
});

test('what a product page above the tabs leads to opens above it, and Back skips none of it', async () => {
  await act(async () => navigateTo('InitiateRequestDetailsScreen', {requestId: 1}));
  await act(async () => navigateTo('ProductScreen', {productSKU: 'A1'}));
  await act(async () => navigationRef.dispatch(StackActions.push('VendorPage', {url_key: 'v'})));
  await act(async () => navigationRef.dispatch(StackActions.push('ProductsScreen', {categoryKey: 'tv'})));
  await act(async () => openLinkInReach(readLink('/alt-telefon/cpd/B2/')!));
  expect(openScreens()).toEqual([
    'Tab',
    'InitiateRequestDetailsScreen',
    'ProductScreen',
    'VendorPage',
    'ProductsScreen',
    'ProductScreen',
  ]);
  const popToTop = jest.fn();
  expect(skipToTop({getState: () => navigationRef.getRootState()!, popToTop})).toBe(false);
  expect(popToTop).not.toHaveBeenCalled();
});

test('no screen is out of reach from above the tabs', async () => {
  const unused: readonly ScreenRoute[] = UNUSED_ROUTES;
  const deadLinks: ScreenRoute[] = [];
  for (const route of Object.values(ScreenRoutes).filter(name => !unused.includes(name))) {
    await act(async () => navigateTo('StoresWrapper'));
    await act(async () => navigationRef.dispatch(StackActions.push(route)));
    if (!openScreens().includes(route)) {
      deadLinks.push(route);
    }
  }
  expect(deadLinks).toEqual([]);
});
