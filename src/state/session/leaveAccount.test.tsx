/*
 * Checks which screens are left after a sign-out, using real navigators with empty screens. Each
 * case describes the open tab, the account's stack and the screens above the tabs. The helper
 * mounts that state, calls `leaveAccount` and returns the result in the same three parts. The
 * shared `navigationRef` connects the mounted container with the function under test.
 */
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer, type NavigationState} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';

import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes, TabRoutes, type ScreenRoute} from '@/navigation/routes';

import {leaveAccount} from './leaveAccount';

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Account = createNativeStackNavigator();
const Empty = () => null;

const {MyAccount, MyOrdersScreen, OrderDetailsScreen, Product, GeneralInformationScreen} = ScreenRoutes;
const {Vouchers, BuyGiftCardScreen} = ScreenRoutes;

const AccountStack = () => (
  <Account.Navigator>
    {[MyAccount, MyOrdersScreen, OrderDetailsScreen, Product, GeneralInformationScreen].map(name => (
      <Account.Screen key={name} name={name} component={Empty} />
    ))}
  </Account.Navigator>
);
/**
 * Tabs are mounted at once, even behind another. A lazy account tab would have no key yet, and
 * `leaveAccount` would pass over it.
 */
const ShopTabs = () => (
  <Tabs.Navigator screenOptions={{lazy: false}}>
    <Tabs.Screen name={TabRoutes.HomeTab} component={Empty} />
    <Tabs.Screen name={TabRoutes.MyAccountTab} component={AccountStack} />
  </Tabs.Navigator>
);

const namesOf = (state: NavigationState | undefined) => state?.routes.map(({name}) => name);

/** What is open after a sign-out: above the tabs, in the account's tab, and the tab itself. */
function afterSignOut(tab: string, inAccount: ScreenRoute[], aboveTabs: ScreenRoute[]) {
  // No index is given for the stacks, so their last route is the one in front.
  const routes = inAccount.map(name => ({name}));
  const tabs = [{name: TabRoutes.HomeTab}, {name: TabRoutes.MyAccountTab, state: {routes}}];
  const state = {index: tabs.findIndex(({name}) => name === tab), routes: tabs};
  render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{routes: [{name: ScreenRoutes.Tab, state}, ...aboveTabs.map(name => ({name}))]}}
    >
      <Root.Navigator>
        <Root.Screen name={ScreenRoutes.Tab} component={ShopTabs} />
        <Root.Screen name={Vouchers} component={Empty} />
        <Root.Screen name={BuyGiftCardScreen} component={Empty} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  // Lets the navigators apply the dispatched actions before the state is read.
  act(leaveAccount);
  const root = navigationRef.getRootState()!;
  // The tabs are the first root route and stay there, because `leaveAccount` doesn't close them.
  // The result leaves their name out.
  const open = root.routes[0].state as NavigationState;
  const account = open.routes.find(({name}) => name === TabRoutes.MyAccountTab)?.state;
  return [open.routes[open.index].name, namesOf(account as NavigationState), namesOf(root)?.slice(1)];
}

// A customer's screen in front cuts its stack to the first route: with Vouchers on top, only the
// tabs remain and the account opens. In the last case BuyGiftCardScreen is in front, so Vouchers
// is merely filtered out and the home tab stays open. MyAccount isn't among the customer's screens
// and remains in each case.
test.each([
  ['MyAccountTab', [MyAccount, MyOrdersScreen, OrderDetailsScreen], [], ['MyAccountTab', [MyAccount], []]],
  ['HomeTab', [MyAccount, MyOrdersScreen], [], ['HomeTab', [MyAccount], []]],
  // Forms behind would keep what the customer has typed.
  ['HomeTab', [MyAccount, Product], [], ['HomeTab', [MyAccount], []]],
  ['HomeTab', [MyAccount, MyOrdersScreen, Product], [], ['HomeTab', [MyAccount], []]],
  ['HomeTab', [MyAccount], [Vouchers], ['MyAccountTab', [MyAccount], []]],
  // What anybody may see stays, without the customer's screens below it.
  ['MyAccountTab', [MyAccount, MyOrdersScreen, Product], [], ['MyAccountTab', [MyAccount, Product], []]],
  ['HomeTab', [MyAccount], [Vouchers, BuyGiftCardScreen], ['HomeTab', [MyAccount], [BuyGiftCardScreen]]],
])(
  'after a sign-out on %s, with %p in the account tab and %p above the tabs',
  (tab, inAccount, aboveTabs, expected) => {
    expect(afterSignOut(tab, inAccount, aboveTabs)).toEqual(expected);
  },
);
