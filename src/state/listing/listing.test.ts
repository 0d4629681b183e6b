import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {getFiltersLayeredNavigation, getProductsListState, getSelectedFilters} from '../selectors';
import {createAppStore} from '../store';
import {
  clearProductsListStart,
  getFiltersListStart,
  getProductsListPaginatedStart,
  getProductsListStart,
} from './actions';

const group = (slug: string, ...selected: boolean[]) => ({
  slug,
  attribute_code: slug,
  label: slug,
  is_selected: selected.includes(true),
  filters: selected.map((is_selected, option) => ({
    slug: `${slug}${option}`,
    label: '',
    value: option,
    count: 1,
    is_selected,
  })),
});
const answer = (page: number, skus: string[], groups: object[] = []) => ({
  products: skus.map(sku => ({sku})),
  meta: {page, total_pages: 3, items: 30, sort_attribute: 'best_buy', sort_direction: 'desc'},
  breadcrumbs: [],
  layeredNavigation: groups,
});
const PHONES = 'GET catalog/category/telefoane?page=1&size=12';
const PHONES_2 = 'GET catalog/category/telefoane/?&page=2&size=12';
const CHEAPEST = 'GET catalog/category/telefoane/?sort=price&dir=asc&page=1&size=12';

const skusOf = (store: ReturnType<typeof createAppStore>) =>
  getProductsListState(store.getState()).map(({sku}) => sku);

async function openPhones() {
  const store = createAppStore();
  store.dispatch(getProductsListStart('telefoane', 'category', 1));
  await untilIdle();
  return store;
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['telefoane', 'category', 1, 'GET catalog/category/telefoane?page=1&size=12'],
  [
    'telefoane/?sort=price&dir=asc',
    'category',
    3,
    'GET catalog/category/telefoane/?sort=price&dir=asc&page=3&size=12',
  ],
  [
    'tv & audio/?filter=brand:a/b&',
    'category',
    2,
    'GET catalog/category/tv%20%26%20audio/?filter=brand:a/b&&page=2&size=12',
  ],
  [
    'a%26b%2Fc%3F',
    'search',
    1,
    'GET v2/catalog/search/a%26b%2Fc%3F?page=1&size=12&force_include_products=true',
  ],
] as const)('%s of a %s, page %i', async (url, source, page, request) => {
  const gateway = scriptGateway();
  createAppStore().dispatch(getProductsListStart(url, source, page));
  await untilIdle();
  expect(gateway.names()).toEqual([request]);
});

test('a further page that fails keeps the rows, and the same page can be asked for again', async () => {
  const gateway = scriptGateway({[PHONES]: answer(1, ['A', 'B'])});
  const store = await openPhones();
  gateway.fail(PHONES_2, 500);
  store.dispatch(getProductsListPaginatedStart('telefoane/?', 'category', 2));
  await untilIdle();
  expect(store.getState().productsList).toMatchObject({isLoading: false, meta: {page: 1}});
  expect(skusOf(store)).toEqual(['A', 'B']);

  gateway.answer(PHONES_2, answer(2, ['C']));
  store.dispatch(getProductsListPaginatedStart('telefoane/?', 'category', 2));
  await untilIdle();
  expect(store.getState().productsList).toMatchObject({isLoading: false, meta: {page: 2}});
  expect(skusOf(store)).toEqual(['A', 'B', 'C']);
});

test.each([
  ['a count of pages', answer(2, []), 2],
  ['no count of pages', {products: {}}, 1],
])('a further page without products is the last one, with %s', async (_, body, page) => {
  scriptGateway({[PHONES]: {products: [{sku: 'A'}]}, [PHONES_2]: body});
  const store = await openPhones();
  store.dispatch(getProductsListPaginatedStart('telefoane/?', 'category', 2));
  await untilIdle();
  expect(store.getState().productsList).toMatchObject({
    products: [{sku: 'A'}],
    meta: {page, total_pages: page},
  });
});

test.each(['before', 'after'])(
  'a page in the older order that comes %s the newly sorted rows is dropped',
  async order => {
    const gateway = scriptGateway({[PHONES]: answer(1, ['A', 'B'])});
    const store = await openPhones();
    const olderPage = gateway.hold(PHONES_2);
    const cheapest = gateway.hold(CHEAPEST);
    store.dispatch(getProductsListPaginatedStart('telefoane/?', 'category', 2));
    store.dispatch(getProductsListStart('telefoane/?sort=price&dir=asc', 'category', 1));
    await untilIdle();
    if (order === 'before') {
      await olderPage.answer(answer(2, ['C']));
      expect(skusOf(store)).toEqual(['A', 'B']);
    }
    await cheapest.answer(answer(1, ['Z']));
    await olderPage.answer(answer(2, ['C']));
    expect(skusOf(store)).toEqual(['Z']);
    expect(store.getState().productsList.isLoading).toBe(false);
  },
);

test('an answer for a listing that was left is dropped', async () => {
  const gateway = scriptGateway();
  const phones = gateway.hold(PHONES);
  const store = await openPhones();
  store.dispatch(clearProductsListStart());
  await phones.answer(answer(1, ['A']));
  expect(skusOf(store)).toEqual([]);
});

test('filter groups asked for before the listing was loaded anew are dropped, and the loader ends', async () => {
  const filtered = 'telefoane/?filter=brand:1';
  const gateway = scriptGateway({[CHEAPEST]: answer(1, ['Z'], [group('culoare', false)])});
  const counts = gateway.hold(`GET catalog/category/${filtered}&page=1&size=12`);
  const store = createAppStore();
  store.dispatch(getFiltersListStart(filtered, 'category'));
  store.dispatch(getProductsListStart('telefoane/?sort=price&dir=asc', 'category', 1));
  await untilIdle();
  await counts.answer(answer(1, [], [group('brand', true)]));
  expect(getFiltersLayeredNavigation(store.getState())).toMatchObject([{slug: 'culoare'}]);
  expect(store.getState().generalInfo.loading).toBe(false);
  expect(store.getState().filtersList.isLoading).toBe(false);
});

test('the applied filters are those of the selected groups', async () => {
  scriptGateway({[PHONES]: answer(1, ['A'], [group('brand', false, true), group('culoare', false)])});
  const store = await openPhones();
  expect(getSelectedFilters(store.getState())).toMatchObject([
    {slug: 'brand1', categoryAttributeCode: 'brand'},
  ]);
});

test('a first page that fails empties the listing and its filters', async () => {
  const gateway = scriptGateway({[PHONES]: answer(1, ['A'], [group('brand', true)])});
  const store = await openPhones();
  gateway.fail(PHONES);
  store.dispatch(getProductsListStart('telefoane', 'category', 1));
  await untilIdle();
  expect(store.getState().productsList).toMatchObject({products: [], isLoading: false});
  expect(store.getState().filtersList).toMatchObject({layeredNavigation: [], selectedFilters: []});
});
