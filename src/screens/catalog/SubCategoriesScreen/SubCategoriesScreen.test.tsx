/*
 * Tests the subcategories screen inside a navigator, with scripted answers for one category.
 * openCategory renders it with the given params and other routes, and waits until loading and
 * navigation are done; the tests then read the open routes from navigationRef. A category that
 * lists products must give way to the listing, while one in PAGE mode stays and shows its
 * subcategories.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';

import {navigationRef} from '@/navigation/navigate';
import type {SubCategoriesScreenParams} from '@/navigation/routeParams';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {SubCategoriesScreen} from './SubCategoriesScreen';

// React Native's own list stands in for FlashList, so the rows render without native layout.
jest.mock('@shopify/flash-list', () => ({FlashList: jest.requireActual('react-native').FlatList}));

const CATALOGUE = 'CategoriesScreen';
const LISTING = 'ProductsScreen';
const TV = 'GET catalog/category/tv';
/**
 * The other screens are needed only as routes, so they render nothing.
 */
const Elsewhere = () => null;

const category = (display_mode: string) => ({
  category: {
    url_key: 'tv',
    name: 'TV',
    display_mode,
    subcategories: [{id: 2, name: 'Televizoare', url_key: 'televizoare', display_mode: 'PRODUCTS'}],
  },
});

/**
 * otherScreens sets which routes the navigator knows. Without the catalogue among them, the
 * listing can only replace this screen.
 */
async function openCategory(params: SubCategoriesScreenParams = {}, otherScreens = [CATALOGUE, LISTING]) {
  renderScreen(SubCategoriesScreen, {
    params: {categoryKey: 'tv', ...params},
    otherScreens: Object.fromEntries(otherScreens.map(name => [name, Elsewhere])),
  });
  await act(untilIdle);
}

const openScreens = () => navigationRef.getRootState()!.routes.map(({name}) => name);
const listingParams = () => navigationRef.getCurrentRoute()?.params;

afterEach(() => jest.restoreAllMocks());

test.each(['PRODUCTS', 'PRODUCTS_AND_PAGE'])(
  '%s: only the catalogue stays beneath the listing',
  async mode => {
    scriptGateway({[TV]: category(mode)});
    await openCategory({popToTopOnBack: false});
    expect(openScreens()).toEqual([CATALOGUE, LISTING]);
    // The params asked for popToTopOnBack: false, yet the listing gets true, because it now lies
    // directly on the catalogue.
    expect(listingParams()).toEqual({categoryKey: 'tv', popToTopOnBack: true, withoutOpenTransition: true});
  },
);

test.each([
  ['a tab without the catalogue', [LISTING], {}, true],
  ["a brand's page", [CATALOGUE, LISTING], {withoutStackReset: true, fromSiS: true}, false],
])('from %s the listing replaces the category', async (_, otherScreens, params, popToTopOnBack) => {
  scriptGateway({[TV]: category('PRODUCTS')});
  await openCategory(params, otherScreens);
  // The catalogue is not put beneath the listing, even in the second case, where the navigator has
  // it. There fromSiS also turns popToTopOnBack to false.
  expect(openScreens()).toEqual([LISTING]);
  expect(listingParams()).toMatchObject({categoryKey: 'tv', popToTopOnBack, withDelay: true});
});

test('a link with filters leads to the listing without loading the category', async () => {
  const gateway = scriptGateway({[TV]: category('PAGE')});
  const filters = {categoryFilter: 'brand-3334', categoryType: 'apple'};
  await openCategory(filters);
  // The scripted PAGE answer would have kept the screen open; it is never asked for.
  expect(gateway.names()).toEqual([]);
  expect(listingParams()).toMatchObject(filters);
});

test('a category that could not be loaded is loaded by a press, and when the shopper returns', async () => {
  const gateway = scriptGateway();
  gateway.fail(TV, 404);
  await openCategory();
  fireEvent.press(screen.getByText('Reincearca'));
  await act(untilIdle);
  // One request from opening and one from the press. Both fail, so the retry button is still
  // there.
  expect(gateway.names()).toEqual([TV, TV]);
  expect(screen.getByText('Reincearca')).toBeTruthy();

  // The listing covers the screen without closing it, so goBack is a return to it and loads the
  // category a third time.
  await act(async () => navigationRef.navigate(LISTING));
  gateway.answer(TV, category('PAGE'));
  await act(async () => {
    navigationRef.goBack();
    await untilIdle();
  });
  expect(screen.getByText('Televizoare')).toBeTruthy();
});
