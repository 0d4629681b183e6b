/*
 * Runs the search exit inside real nested navigators and checks which screens remain in the stack.
 * The search screen here is a stub that only exposes the hook's result, so the test can call it as
 * a tapped row would.
 */
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {useEffect} from 'react';

import {navigateTo, navigationRef} from '@/navigation/navigate';

import {useSearchExit} from './useSearchExit';

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Empty = () => null;

/**
 * Set by an effect after every render of the stub, so it belongs to the search screen that
 * rendered last.
 */
let exit: ReturnType<typeof useSearchExit>;
function SearchScreen() {
  const current = useSearchExit();
  useEffect(() => {
    exit = current;
  });
  return null;
}

const HomeTab = () => (
  <Stack.Navigator>
    <Stack.Screen name="HomeScreen" component={Empty} />
    <Stack.Screen name="ResealedListingScreen" component={Empty} />
    <Stack.Screen name="SearchScreen" component={SearchScreen} />
  </Stack.Navigator>
);
const TabsNavigation = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="HomeTab" component={HomeTab} />
  </Tabs.Navigator>
);

/**
 * Goes down from the root through the tab navigator to the stack of the home tab. A screen without
 * params is given by its name alone, one with params as a pair.
 */
const openScreens = () =>
  navigationRef
    .getRootState()!
    .routes[0].state!.routes[0].state!.routes.map(({name, params}) => (params ? [name, params] : name));

const openSearch = (from?: string) => act(async () => navigateTo('SearchScreen', {from}));
/**
 * The search has to be removed before `show` runs, because `show` compares the new route with the
 * one that is current at that moment.
 */
const findListing = (categoryKey: string) =>
  act(async () => exit.closeModal(() => exit.show('ResealedListingScreen', {categoryKey})));

test('a listing replaces another listing, but no other screen', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="Tab" component={TabsNavigation} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  // The first listing finds the home screen beneath the search and opens above it. The second
  // finds a listing there and replaces it, so "tv" is gone from the expected stack.
  await openSearch();
  await findListing('tv');
  await openSearch('ResealedListingScreen');
  await findListing('telefoane');
  expect(openScreens()).toEqual(['HomeScreen', ['ResealedListingScreen', {categoryKey: 'telefoane'}]]);

  // A link opens a listing above the search screen; the search button then goes back to it.
  await act(async () => navigationRef.goBack());
  // The stack holds only the home screen again at this point. `whileOpen` then leaves the search
  // in place, unlike `closeModal`.
  await openSearch();
  await act(async () => exit.whileOpen(() => navigateTo('ResealedListingScreen')));
  await openSearch('ResealedListingScreen');
  await findListing('tv');
  expect(openScreens()).toEqual(['HomeScreen', ['ResealedListingScreen', {categoryKey: 'tv'}]]);
});
