import {NavigationContainer, StackActions} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {navigationRef} from '@/navigation/navigate';
import type {ProductsScreenParams} from '@/navigation/routeParams';
import {createAppStore} from '@/state/store';
import {LightTheme} from '@/testing/LightTheme';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {ProductsScreen} from './ProductsScreen';

jest.mock('@shopify/flash-list', () => {
  const {FlatList} = jest.requireActual('react-native');
  return {FlashList: (props: object) => <FlatList {...props} updateCellsBatchingPeriod={0} />};
});

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

const mockBackHandlers: (() => boolean)[] = [];
jest.mock('@/platform/hardwareBack', () => ({
  hardwareBack: {
    subscribe: (handler: () => boolean) => {
      mockBackHandlers.push(handler);
      return () => mockBackHandlers.splice(mockBackHandlers.indexOf(handler), 1);
    },
  },
}));

const promotions = (isChosen: boolean) => ({
  attribute_code: 'promotions',
  slug: 'promotii',
  label: 'Promotii',
  is_selected: isChosen,
  filters: [{slug: 'reduceri', label: 'Super reduceri', value: 7, count: 3, is_selected: isChosen}],
});
const answer = (page: number, skus: string[], groups: object[] = []) => ({
  products: skus.map(sku => ({sku, name: sku, price: 10, stock_status: 1, resealed_count: 0})),
  meta: {page, total_pages: 3, items: 30, sort_attribute: 'best_buy', sort_direction: 'desc'},
  breadcrumbs: [{url_key: 'telefoane', name: 'Telefoane', level: 2}],
  layeredNavigation: groups,
});
const PHONES = 'GET catalog/category/telefoane?page=1&size=12';
const listingOf = (query: string, page = 1) =>
  `GET catalog/category/telefoane/?${query}&page=${page}&size=12`;

const Stack = createNativeStackNavigator();
const Elsewhere = () => null;

async function openListing(params: ProductsScreenParams, script: {[request: string]: unknown}) {
  const gateway = scriptGateway(script);
  render(
    <LightTheme>
      <Provider store={createAppStore()}>
        <NavigationContainer
          ref={navigationRef}
          initialState={{index: 1, routes: [{name: 'CategoriesScreen'}, {name: 'ProductsScreen', params}]}}
        >
          <Stack.Navigator>
            <Stack.Screen name="CategoriesScreen" component={Elsewhere} />
            <Stack.Screen name="ProductsScreen" component={ProductsScreen} />
            <Stack.Screen name="ProductScreen" component={Elsewhere} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </LightTheme>,
  );
  await act(untilIdle);
  return {
    gateway,
    /** The listing requests since the last call. Requests for the category itself have no query. */
    takeRequests: () =>
      gateway.requests
        .splice(0)
        .map(({name}) => name)
        .filter(name => name.includes('?')),
  };
}

const listed = () => screen.queryAllByTestId('ProductsListing/Title').map(({props}) => props.children);
const scrollToEnd = () =>
  act(async () => {
    fireEvent(screen.getByTestId('ProductsListing/Products'), 'endReached');
    await untilIdle();
  });
const pressBack = () =>
  act(async () => {
    // If no handler uses the press, React Navigation goes back.
    if (!mockBackHandlers.at(-1)?.()) {
      navigationRef.goBack();
    }
    await untilIdle();
  });
const push = (name: string, params: object) =>
  act(async () => {
    navigationRef.dispatch(StackActions.push(name, params));
    await untilIdle();
  });
const routeInFront = () => navigationRef.getCurrentRoute()?.name;

test.each([
  ['without breadcrumbs has no way up', undefined, 0],
  ['with empty ones leads to the catalogue', [], 1],
])('a listing %s', async (_case, breadcrumbs, chips) => {
  await openListing({categoryKey: 'telefoane'}, {[PHONES]: {...answer(1, ['A']), breadcrumbs}});
  expect(listed()).toEqual(['A']);
  expect(screen.queryAllByText('Catalog')).toHaveLength(chips);
});

test('a parent category without a key is named, and opens nothing', async () => {
  const breadcrumbs = [{name: 'Telefonie'}, {name: 'Telefoane', url_key: 'telefoane'}];
  const params = {categoryKey: 'telefoane', fromListing: true};
  await openListing(params, {[PHONES]: {...answer(1, ['A']), breadcrumbs}});
  fireEvent.press(screen.getByText('Telefonie'));
  await act(untilIdle);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject(params);
});

test('a further page that failed is asked for again, and none is skipped', async () => {
  const {gateway, takeRequests} = await openListing({categoryKey: 'telefoane'}, {[PHONES]: answer(1, ['A'])});
  expect(takeRequests()).toEqual([PHONES]);

  gateway.fail(listingOf('', 2), 500);
  await scrollToEnd();
  gateway.answer(listingOf('', 2), answer(2, ['B']));
  gateway.answer(listingOf('', 3), answer(3, ['C']));
  await scrollToEnd();
  await scrollToEnd();
  await scrollToEnd();
  expect(takeRequests()).toEqual([listingOf('', 2), listingOf('', 2), listingOf('', 3)]);
  expect(listed()).toEqual(['A', 'B', 'C']);
});

test('a listing that could not be read is offered again as it was chosen', async () => {
  const cheapest = listingOf('sort=price&dir=asc');
  const {gateway, takeRequests} = await openListing({categoryKey: 'telefoane'}, {[PHONES]: answer(1, ['A'])});
  gateway.fail(cheapest, 500);
  await press(screen.getByText(/Sorteaza/));
  await press(screen.getByText('Pret crescator'));
  expect(listed()).toEqual([]);

  gateway.answer(cheapest, answer(1, ['B']));
  await press(screen.getByText('Reincearca'));
  expect(listed()).toEqual(['B']);
  expect(takeRequests()).toEqual([PHONES, cheapest, cheapest]);
});

test('going back takes back the filters, then the order, and then leaves', async () => {
  const cheapest = 'sort=price&dir=asc';
  const bestSellers = 'sort=best_buy&dir=desc';
  const reduced = `filter=promotions:7&${cheapest}`;
  const {takeRequests} = await openListing(
    {categoryKey: 'telefoane'},
    {
      [PHONES]: answer(1, ['A'], [promotions(false)]),
      [listingOf(cheapest)]: answer(1, ['B'], [promotions(false)]),
      [listingOf(reduced)]: answer(1, ['C'], [promotions(true)]),
      [listingOf(bestSellers)]: answer(1, ['A'], [promotions(false)]),
    },
  );
  await press(screen.getByText(/Sorteaza/));
  await press(screen.getByText('Pret crescator'));
  await press(screen.getByTestId('ProductsListing/Promotion/reduceri'));
  expect(listed()).toEqual(['C']);
  expect(screen.getByText(/1 filtru/)).toBeTruthy();

  await pressBack();
  await pressBack();
  expect(takeRequests()).toEqual([
    PHONES,
    ...[cheapest, reduced, cheapest, bestSellers].map(query => listingOf(query)),
  ]);
  expect(routeInFront()).toBe('ProductsScreen');
  await pressBack();
  expect(routeInFront()).toBe('CategoriesScreen');
});

test("a seller's listing keeps the seller on further pages, and going back leaves it", async () => {
  const ofSeller = 'filter=seller_ids:12&';
  const seller = {...promotions(true), attribute_code: 'seller_ids'};
  const {takeRequests} = await openListing(
    {categoryKey: 'telefoane', sellerId: 12},
    {[listingOf(ofSeller)]: answer(1, ['A'], [seller]), [listingOf(ofSeller, 2)]: answer(2, ['B'], [seller])},
  );
  await scrollToEnd();
  expect(takeRequests()).toEqual([listingOf(ofSeller), listingOf(ofSeller, 2)]);
  await pressBack();
  expect(routeInFront()).toBe('CategoriesScreen');
});

test("a link's filters and order are asked for once their group is known", async () => {
  const wanted = listingOf('filter=promotions:7&sort=price&dir=asc');
  const {takeRequests} = await openListing(
    {
      categoryKey: 'telefoane',
      categoryFilter: 'promotii',
      categoryType: 'reduceri',
      subCategoryFilter1: 'order',
      subCategoryType1: 'price',
      subCategoryFilter2: 'dir',
      subCategoryType2: 'asc',
    },
    {[PHONES]: answer(1, ['A'], [promotions(false)]), [wanted]: answer(1, ['B'], [promotions(true)])},
  );
  expect(takeRequests()).toEqual([PHONES, wanted]);
  expect(listed()).toEqual(['B']);
});

test('a listing is loaded again after another one has replaced it in the store, but not after a product', async () => {
  const searchFor = (term: string) =>
    `GET v2/catalog/search/${term}?page=1&size=12&force_include_products=true`;
  const search = searchFor('a%26b%2Fc%3F');
  const searchForKey = searchFor('telefoane');
  const {takeRequests} = await openListing(
    {categoryKey: 'telefoane'},
    {
      [PHONES]: answer(1, ['A']),
      [listingOf('')]: answer(1, ['A']),
      [search]: answer(1, ['Z']),
      [searchForKey]: answer(1, ['Z']),
    },
  );
  const visit = async (name: string, params: object) => {
    await push(name, params);
    await pressBack();
  };
  takeRequests();
  await visit('ProductScreen', {productSKU: 'A'});
  expect(takeRequests()).toEqual([]);
  await visit('ProductsScreen', {q: 'a&b/c?'});
  expect(takeRequests()).toEqual([search, listingOf('')]);
  await visit('ProductsScreen', {q: 'telefoane'});
  expect(takeRequests()).toEqual([searchForKey, listingOf('')]);
  expect(listed()).toEqual(['A']);
});

test('a link that still waits for its filters leaves the listing above it alone, and loads when it is back', async () => {
  const search = 'GET v2/catalog/search/husa?page=1&size=12&force_include_products=true';
  const wanted = listingOf('filter=promotions:7&');
  const {gateway} = await openListing(
    {categoryKey: 'tv'},
    {[search]: answer(1, ['Z']), [wanted]: answer(1, ['B'], [promotions(true)])},
  );
  gateway.hold(PHONES);
  await push('ProductsScreen', {
    categoryKey: 'telefoane',
    categoryFilter: 'promotii',
    categoryType: 'reduceri',
  });
  await push('ProductsScreen', {q: 'husa'});
  expect(listed()).toEqual(['Z']);

  gateway.answer(PHONES, answer(1, ['A'], [promotions(false)]));
  await pressBack();
  expect(listed()).toEqual(['B']);
});

test('a list that is laid out anew beneath another listing asks for no page of that one', async () => {
  const search = 'GET v2/catalog/search/husa?page=1&size=12&force_include_products=true';
  const {takeRequests} = await openListing(
    {categoryKey: 'telefoane'},
    {[PHONES]: answer(1, ['A']), [search]: answer(1, ['Z'])},
  );
  const list = screen.getByTestId('ProductsListing/Products');
  await push('ProductsScreen', {q: 'husa'});
  takeRequests();
  await act(async () => {
    fireEvent(list, 'endReached');
    await untilIdle();
  });
  expect(takeRequests()).toEqual([]);
});
