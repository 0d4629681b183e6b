/*
 * Drives the listing screen against a scripted gateway, where a request is named by its method and
 * path and the test decides whether it is answered, held back or failed. The helpers wait after
 * each step until the gateway is idle, so that the checks see a settled screen. What is tested is
 * how pages, categories and filters behave when answers fail or come late.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {ResealedListingScreen} from './ResealedListingScreen';

// Hidden children aren't mounted at all, so a closed modal's content can't be found by a lookup.
jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));
// The factory is hoisted above the imports, so it has to fetch React Native itself.
jest.mock('@shopify/flash-list', () => ({FlashList: jest.requireActual('react-native').FlatList}));

const FIRST = 'GET catalog/resealed/category?size=100&page=1';
const SECOND = 'GET catalog/resealed/category?size=100&page=2';
const TELEVISIONS = 'GET catalog/resealed/category/tv?size=100&page=1';
const TREE = 'GET catalog/resealed/category/tree';

/**
 * `items` is 7 however many products are given, which tells the total from the number of cards.
 * With `total_pages: 2` there is a second page to ask for.
 */
const page = (number: number, ...skus: string[]) => ({
  products: skus.map(sku => ({id: sku, sku, name: sku, resealed_count: 1, lowest_price: 5, price: 9})),
  meta: {page: number, total_pages: 2, items: 7, sort_attribute: 'best_buy', sort_direction: 'desc'},
  layeredNavigation: [],
});

const end = async () => {
  await act(() => fireEvent(screen.getByTestId('ProductsListing/Products'), 'endReached'));
  await act(untilIdle);
};
const press = async (id: string) => {
  fireEvent.press(screen.getByTestId(id));
  await act(untilIdle);
};

test('a failed page is asked for again, and a late one never stands beneath another category', async () => {
  // SECOND has no answer here, which makes the first request for it the failed one.
  const gateway = scriptGateway({[FIRST]: page(1, 'A'), [TREE]: [{url_key: 'tv', name: 'TV'}]});
  renderScreen(ResealedListingScreen);
  await act(untilIdle);
  expect(screen.getByText('7 produse')).toBeTruthy();

  await end();
  // Held from here on, so that the second try is still open when the category changes.
  const late = gateway.hold(SECOND);
  await end();
  expect(gateway.names().filter(name => name === SECOND)).toHaveLength(2);

  gateway.fail(TELEVISIONS);
  await press('Resealed/Categories');
  await press('Resealed/Category/tv');
  // The old category's page arrives only now, with TV already chosen.
  await act(() => late.answer(page(2, 'B')));
  expect(screen.queryByText('A')).toBeNull();
  expect(screen.queryByText('B')).toBeNull();
  expect(screen.getByText('TV')).toBeTruthy();
  // The pattern fits the subtitles of both the catalogue and a category, so no total at all may
  // stand there after the failure.
  expect(screen.queryByText(/^7 produse/)).toBeNull();

  gateway.answer(TELEVISIONS, page(1, 'C'));
  await press('LoadFailure/Retry');
  expect(screen.getByText('C')).toBeTruthy();
  expect(screen.getByText('7 produse resigilate')).toBeTruthy();
});

test('when nothing could be loaded, another try brings the categories too', async () => {
  const gateway = scriptGateway();
  gateway.fail(FIRST);
  gateway.fail(TREE);
  renderScreen(ResealedListingScreen);
  await act(untilIdle);
  // Both answers are in place before the press, so a single retry has to bring the products and
  // the tree.
  gateway.answer(FIRST, page(1, 'A'));
  gateway.answer(TREE, [{url_key: 'tv', name: 'TV'}]);
  await press('LoadFailure/Retry');
  expect(screen.getByTestId('Resealed/Categories')).toBeTruthy();
});

test('another category has no filters, also while it is loading', async () => {
  const apple = {slug: 'apple', label: 'Apple', value: 'apple', count: 1, is_selected: true};
  const brand = {attribute_code: 'brand', slug: 'brand', label: 'Brand', is_selected: true, filters: [apple]};
  const gateway = scriptGateway({
    'GET catalog/resealed/category?filter=brand:apple&size=100&page=1': {
      ...page(1, 'A'),
      layeredNavigation: [brand],
    },
    [TREE]: [{url_key: 'tv', name: 'TV'}],
  });
  // The two params become the filter of the first request: `brand` and `apple` give
  // `filter=brand:apple`.
  renderScreen(ResealedListingScreen, {params: {categoryFilter: 'brand', categoryType: 'apple'}});
  await act(untilIdle);
  expect(screen.getByText('1 filtru')).toBeTruthy();
  // Never answered, so the last check runs while the new category is still loading.
  gateway.hold(TELEVISIONS);
  await press('Resealed/Categories');
  await press('Resealed/Category/tv');
  expect(screen.getByText('0 filtre')).toBeTruthy();
});
