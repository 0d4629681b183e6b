/*
 * Tests the list of saved items against a real store and a scripted gateway: when it is shown, the
 * price of an open-box unit, and the way of an item back into the cart. Each test fills the store
 * through openList, which renders the list and returns the gateway for scripting answers.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';

import type {CartLine} from '@/models/cart';
import {getSaveForLaterProducts} from '@/state/cart/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {SaveForLaterProducts} from './SaveForLaterProducts';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const RESTORE = 'PATCH checkout/cart/item/restore';
const item = (id: number, more: object = {}) =>
  ({id, sku: `S${id}`, seller_id: 1, name: `Produs ${id}`, selling_price: 100, ...more}) as CartLine;

/**
 * Passing undefined for the items stands for a list that has not loaded; an empty array would be a
 * loaded list without items.
 */
function openList(items: CartLine[] | undefined, isCartEmpty = false) {
  const gateway = scriptGateway();
  // The cart's operations use the app's current store.
  const store = createAppStore();
  // The items are in the store before the first render, so the tests need not wait for a load.
  store.dispatch(getSaveForLaterProducts(items ? {data: {items}} : null));
  renderScreen(() => <SaveForLaterProducts isCartEmpty={isCartEmpty} />, {name: 'Saved', store});
  return gateway;
}

afterEach(() => jest.restoreAllMocks());

test('below an empty cart the list waits until it is known', () => {
  openList(undefined, true);
  expect(screen.queryByRole('header')).toBeNull();
  openList(undefined);
  screen.getByText('Nu aveti produse salvate');
});

test('an open-box unit says what a new one costs', () => {
  // The new price covers all the pieces: 2 at a base_price of 150 make 300.
  openList([item(1, {quantity: 2, base_price: 150, additional_data: {resealed_code: 'R1'}})]);
  screen.getByText(/Nou: 300/);
});

test('an item goes back into the cart, and only its own card is busy meanwhile', async () => {
  const gateway = openList([item(1, {quantity: 2}), item(2)]);
  // Holding the answer keeps the request open, so that the busy state can be checked before the
  // restore completes.
  const answer = gateway.hold(RESTORE);
  // The list read after the restore holds only the second item, which is why the first one
  // disappears at the end.
  gateway.answer('GET checkout/cart/saved_item', {data: {items: [item(2)]}});
  fireEvent.press(screen.getAllByTestId('SavedItem/MoveToCart')[0]);
  await act(untilIdle);
  expect(screen.getAllByTestId('Cart/Busy')).toHaveLength(1);
  await act(() => answer.answer({cart: {token: 'C1'}, messages: ['Produsul este in cos']}));
  expect(gateway.requests.find(({name}) => name === RESTORE)?.body).toEqual({seller_id: 1, item_id: 1});
  expect(screen.queryByTestId('Cart/Busy')).toBeNull();
  expect(screen.queryByText('Produs 1')).toBeNull();
  screen.getByText('Produs 2');
});
