/*
 * Runs the favourites screen on a real store with scripted responses, and checks the inputs of its
 * cards separately. The opening helper signs a customer in, requests the first page as the store
 * does, renders and waits until nothing is pending. Holding a response back lets a test decide in
 * which order responses arrive.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';

import type {ProductListItem} from '@/models/catalogue';
import type {Customer} from '@/models/customer';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {getWishlistStart} from '@/state/wishlist/actions';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {favouriteCardInputs} from './favouriteCardInputs';
import {FavouritesScreen} from './FavouritesScreen';

/**
 * The store requests the first page without a number; the list requests later pages itself, with
 * one.
 */
const FIRST = 'GET checkout/wishlist';
const SECOND = 'GET checkout/wishlist?page_no=2';

/**
 * Two pages are reported whatever the products, so the list has more to load after the first. The
 * total is given apart from the products, as it counts those of all pages.
 */
const page = (total_items: number, ...skus: string[]) => ({
  products: skus.map(sku => ({sku, name: sku})),
  metadata: {total_pages: 2, total_items},
});

async function open(script: Record<string, unknown>, customer: Partial<Customer> = {}) {
  const gateway = scriptGateway(script);
  const store = createAppStore();
  store.dispatch(setUserInformation({customer: {id: 1, ...customer} as Customer}));
  store.dispatch(getWishlistStart());
  renderScreen(FavouritesScreen, {store});
  await act(untilIdle);
  return {gateway, store};
}
const names = () => screen.queryAllByTestId('ProductsListing/Title').map(({props}) => props.children);
/**
 * Finds the refresh control by its idle state, so it works only while no refresh is running.
 */
const pull = () => act(() => screen.UNSAFE_getByProps({refreshing: false}).props.onRefresh());

test('a page that was asked for before a favourite was removed does not bring it back', async () => {
  const {gateway, store} = await open({[FIRST]: page(3, 'A', 'B')});
  // The second page is held, then the first one is loaded anew with a total of 2. The late page
  // with C belongs to the earlier list and must not be added.
  const late = gateway.hold(SECOND);
  fireEvent.press(screen.getByText('Incarca produse'));
  await act(untilIdle);
  gateway.answer(FIRST, page(2, 'A', 'B'));
  act(() => void store.dispatch(getWishlistStart()));
  await act(untilIdle);
  await act(() => late.answer(page(3, 'C')));
  expect(names()).toEqual(['A', 'B']);
  expect(screen.getByText('2 produse')).toBeTruthy();
});

test('pulling to refresh ends after a success and after a failure', async () => {
  const {gateway} = await open({[FIRST]: page(2, 'A', 'B')});
  const answer = gateway.hold(FIRST);
  await pull();
  // The list is emptied for the time of the refresh; a failure brings the former products back.
  expect(names()).toEqual([]);
  await act(() => answer.fail());
  await act(untilIdle);
  expect(names()).toEqual(['A', 'B']);
  gateway.answer(FIRST, page(1, 'B'));
  await pull();
  await act(untilIdle);
  expect(names()).toEqual(['B']);
  expect(screen.getByText('1 produs')).toBeTruthy();
});

test('favourites that could not be loaded come with a press; a consultant has none', async () => {
  // Nothing is scripted for the first page, so the screen opens with the failure. The retry then
  // gets an empty page.
  const {gateway} = await open({}, {sales_consultant_id: 7});
  gateway.answer(FIRST, page(0));
  fireEvent.press(screen.getByTestId('LoadFailure/Retry'));
  await act(untilIdle);
  expect(screen.getByText('Momentan indisponibil')).toBeTruthy();
});

test.each([
  [
    {stock_status: 0, resealed_count: 2, pickup_is_in_stock: 0},
    {resealed: true, disabled: false, sellingPrice: 5},
  ],
  [
    {stock_status: 0, resealed_count: 2, pickup_is_in_stock: 1},
    {resealed: false, disabled: false, sellingPrice: 9},
  ],
  [
    {stock_status: 0, resealed_count: 0, pickup_is_in_stock: 0},
    {resealed: false, disabled: true},
  ],
  [{stock_status: 4, resealed_count: 1, pickup_is_in_stock: 0}, {resealed: true}],
  [{stock_status: 3, resealed_count: 1, pickup_is_in_stock: 0}, {resealed: false}],
  [{is_eol: 1}, {extraOptions: false, showStocksLabels: false}],
] as const)('the card of %j shows %j', (fields, inputs) => {
  // With these prices a card sold as resealed costs 5 and any other 9. The first two rows differ
  // only in pickup: once the product can be picked up, it is no longer treated as resealed.
  const product = {price: 9, lowest_price: 5, ...fields} as unknown as ProductListItem;
  expect(favouriteCardInputs(product)).toMatchObject(inputs);
});
