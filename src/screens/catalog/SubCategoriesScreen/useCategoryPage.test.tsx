/*
 * Tests the category hook on its own, with a mocked navigation object in place of a navigator, so
 * that the exact arguments of reset and replace can be checked. openCategory renders the hook over
 * a store and waits for the scripted gateway's answer. The state returned by getState decides
 * whether the listing resets the stack or replaces the screen, and the store shows whether the
 * category is kept after unmounting.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import type {SubCategoriesScreenParams} from '@/navigation/routeParams';
import {getSubCategoriesListStart} from '@/state/categories/actions';
import {getSubCategoriesState} from '@/state/selectors';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {useCategoryPage} from './useCategoryPage';

const CATALOGUE = 'CategoriesScreen';
const LISTING = 'ProductsScreen';
const TV = 'GET catalog/category/tv';

let mockIsFocused = true;
/**
 * One object for all renders. The mock's factory returns it from inside a function, so it is read
 * only once the hook runs.
 */
const mockNavigation = {
  getState: jest.fn(),
  reset: jest.fn(),
  replace: jest.fn(),
};
jest.mock('@/navigation/routeParams', () => ({useAppNavigation: () => mockNavigation}));
jest.mock('@react-navigation/native', () => ({useIsFocused: () => mockIsFocused}));

const category = (display_mode: string) => ({
  category: {url_key: 'tv', name: 'TV', display_mode, subcategories: []},
});

/**
 * routeNames lists what the tab can open, routes what is open in it. The key "first" marks the
 * mounted catalogue, which a reset has to carry over.
 */
const inProductsTab = {routeNames: [CATALOGUE, LISTING], routes: [{name: CATALOGUE, key: 'first'}]};
const inHomeTab = {routeNames: ['HomeScreen', LISTING], routes: [{name: 'HomeScreen', key: 'home'}]};

/**
 * A test passes its own store to fill it beforehand or to look into it after unmounting.
 */
async function openCategory(params: SubCategoriesScreenParams, store = createAppStore()) {
  const wrapper = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>;
  const opened = renderHook(() => useCategoryPage({categoryKey: 'tv', ...params}), {wrapper});
  await act(untilIdle);
  return opened;
}

beforeEach(() => {
  mockIsFocused = true;
  // Set anew for each test, as one of them switches to the home tab.
  mockNavigation.getState.mockReturnValue(inProductsTab);
});
afterEach(() => {
  jest.restoreAllMocks();
  // Clears the recorded calls, so toHaveBeenCalledTimes counts those of a single test.
  jest.clearAllMocks();
});

test.each(['PRODUCTS', 'PRODUCTS_AND_PAGE'])(
  '%s: only the catalogue stays beneath the listing',
  async mode => {
    scriptGateway({[TV]: category(mode)});
    await openCategory({popToTopOnBack: false});
    expect(mockNavigation.reset).toHaveBeenCalledTimes(1);
    // Index 1 puts the listing on top. The catalogue keeps its key, and popToTopOnBack is true
    // although the params said false.
    expect(mockNavigation.reset).toHaveBeenCalledWith({
      index: 1,
      routes: [
        {name: CATALOGUE, key: 'first'},
        {name: LISTING, params: {categoryKey: 'tv', popToTopOnBack: true, withoutOpenTransition: true}},
      ],
    });
  },
);

test.each([
  ['a tab without the catalogue', inHomeTab, {}, true],
  ["a brand's page", inProductsTab, {withoutStackReset: true, fromSiS: true}, false],
])('from %s the listing takes the place of the category', async (_, state, params, popToTopOnBack) => {
  // The home tab has no catalogue among its routeNames, which rules out the reset. In the second
  // row the catalogue is there, but withoutStackReset rules it out.
  mockNavigation.getState.mockReturnValue(state);
  scriptGateway({[TV]: category('PRODUCTS')});
  await openCategory(params);
  expect(mockNavigation.reset).not.toHaveBeenCalled();
  // The arguments must match as a whole, so withoutStackReset and fromSiS must not be passed on to
  // the listing. The latter shows only in popToTopOnBack: false.
  expect(mockNavigation.replace).toHaveBeenCalledWith(LISTING, {
    categoryKey: 'tv',
    popToTopOnBack,
    withoutOpenTransition: true,
    withDelay: true,
  });
});

test('a link with filters leads on without waiting for the category, and leaves the one held', async () => {
  const gateway = scriptGateway({[TV]: category('PAGE')});
  const store = createAppStore();
  // Puts the category into the store first, as if another screen had loaded it.
  store.dispatch(getSubCategoriesListStart('tv'));
  await untilIdle();
  // Forgets the request just made, so the names below would be those of the hook alone.
  gateway.requests.length = 0;
  const {unmount} = await openCategory({categoryFilter: 'brand-3334', categoryType: 'apple'}, store);
  expect(gateway.names()).toEqual([]);
  expect(mockNavigation.reset.mock.calls[0][0].routes[1].params).toMatchObject({
    categoryFilter: 'brand-3334',
    categoryType: 'apple',
  });
  unmount();
  // With filters the hook doesn't take up the category, so its unmounting leaves the entry in
  // place. The next test shows the opposite case.
  expect(getSubCategoriesState('tv')(store.getState())).toBeDefined();
});

test('a page of subcategories stays, and is forgotten with its screen', async () => {
  scriptGateway({[TV]: category('PAGE')});
  const store = createAppStore();
  const {result, unmount} = await openCategory({}, store);
  expect(result.current?.name).toBe('TV');
  expect(mockNavigation.reset).not.toHaveBeenCalled();
  // Here the hook itself loaded the category, so it goes from the store together with the screen.
  unmount();
  expect(getSubCategoriesState('tv')(store.getState())).toBeUndefined();
});

test('a category that could not be read is asked for again when the shopper returns', async () => {
  const gateway = scriptGateway();
  const {result, rerender} = await openCategory({});
  // No answer is scripted for the category, so this first request fails.
  expect(gateway.names()).toEqual([TV]);

  gateway.answer(TV, category('PAGE'));
  // A return is a change from unfocused to focused, so each state needs its own render.
  mockIsFocused = false;
  rerender({});
  mockIsFocused = true;
  rerender({});
  await act(untilIdle);
  expect(gateway.names()).toEqual([TV, TV]);
  expect(result.current?.name).toBe('TV');
});
