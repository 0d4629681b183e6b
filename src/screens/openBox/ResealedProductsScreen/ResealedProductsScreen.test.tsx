/*
 * Opens the screen with a fixed set of offers, drives it by presses and reads the result back from
 * the prices on it. Each offer has its own price, so a list of prices tells both which offers are
 * shown and in what order. The last test also scripts the gateway, to see what is sent to the
 * cart.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {FlatList} from 'react-native';

import {subscribeToAdditions} from '@/features/cart/AddSheetContentV2/showAddedToCart';
import type {ResealedOffer} from '@/models/product';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {ResealedProductsScreen} from './ResealedProductsScreen';

// Rendering the children only while visible also unmounts them on closing, which the filter sheet
// relies on to forget unapplied changes.
jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));
// Jest hoists this call above the imports, so the factory loads react-native itself instead of
// using the imported FlatList.
jest.mock('@shopify/flash-list', () => ({FlashList: jest.requireActual('react-native').FlatList}));

/**
 * The price also makes the sku, which is the list's key, so offers in one list need different
 * prices: 900 gives "TV-900".
 */
const offerIn = (name: string, region_name: string, selling_price: number, id = 1): ResealedOffer => ({
  sku: `TV-${selling_price}`,
  resealed_code: String(selling_price),
  price: {selling_price, base_price: 2000},
  stock: {
    status: 1,
    available_in_store: 1,
    store_availability_location: {id, name, region_name, address: ''},
  },
});

/**
 * Six offers are one more than the screen shows without its bar, so tests that sort or filter need
 * them all. Only Turda has store id 9, the favourite, and the two stores in Iaşi differ just in
 * letter case and diacritics.
 */
const OFFERS = [
  offerIn('Zorilor', 'Cluj', 900),
  offerIn('Pipera', 'Bucureşti', 1100),
  offerIn('Iaşi Copou', 'Iaşi', 800),
  offerIn('IASI COPOU', 'IASI', 1000),
  offerIn('Turda', 'Cluj', 700, 9),
  offerIn('Pipera', 'Bucureşti', 600),
];

/**
 * The screen mounts only once the favourite store is set, because useResealedOffers builds its
 * filter groups a single time, with the favourite of that moment. The setter is taken out of the
 * render so that it can be called from here.
 */
function open(offers: ResealedOffer[]) {
  let setFavorite: ReturnType<typeof useGeneralState>['setFavoriteStore'] = () => undefined;
  const Page = () => {
    const {favoriteStore, setFavoriteStore} = useGeneralState();
    setFavorite = setFavoriteStore;
    return favoriteStore && <ResealedProductsScreen />;
  };
  renderScreen(Page, {params: {allResealedProducts: offers}});
  act(() => setFavorite({storeId: 9, storeName: 'Turda'}));
}

/**
 * Thousands separators are removed, so "1.100" is read as 1100.
 */
const prices = () =>
  screen
    .queryAllByTestId('Price/Integer')
    .map(({props}) => Number(props.children.join('').replace(/[.,]/g, '')));
/**
 * Takes the last match, as the same text can occur more than once in the tree.
 */
const press = (text: string | RegExp) => fireEvent.press(screen.getAllByText(text).at(-1)!);
const tick = (option: string) => fireEvent.press(screen.getByTestId(`Filters/Option/${option}`));
const openOptions = (group: string) => fireEvent.press(screen.getByTestId(`Filters/Group/${group}`));

// Five is the largest number without a bar. Turda's 700 moves to the front and the other four keep
// their order.
test('few offers stand in their order, those of the favourite store first', () => {
  open(OFFERS.slice(0, 5));
  expect(prices()).toEqual([700, 900, 1100, 800, 1000]);
  expect(screen.queryByText(/^Sorteaza/)).toBeNull();
});

// The route gets a copy of OFFERS, so sorting that array in place would show up as a difference in
// the last expectation.
test('sorting applies to all offers, and doesn’t change the list in the route’s parameters', () => {
  const offers = [...OFFERS];
  open(offers);
  press(/^Sorteaza/);
  press('Pret descrescator');
  expect(prices()).toEqual([1100, 1000, 900, 800, 700, 600]);
  expect(offers).toEqual(OFFERS);
});

// The list also scrolls when it mounts, hence the mockClear. Ascending is already the current
// order, yet choosing it replaces the default arrangement: 600 comes first instead of the
// favourite's 700.
test('each choice of a sort order scrolls the list to its top, also that of the current order', () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  open(OFFERS);
  scroll.mockClear();
  press(/^Sorteaza/);
  press('Pret crescator');
  expect(scroll).toHaveBeenCalledTimes(1);
  expect(prices()[0]).toBe(600);
});

test('among the stores the selected ones come first, then the favourite', () => {
  open(OFFERS);
  const stores = () => screen.getAllByTestId(/^Filters.Option/).map(({props}) => props.testID.split('/')[2]);
  press(/^Filtreaza/);
  openOptions('store');
  expect(stores()).toEqual(['turda', 'zorilor', 'pipera', 'iasi copou']);
  tick('pipera');
  press('Aplica');
  openOptions('store');
  expect(stores()).toEqual(['pipera', 'turda', 'zorilor', 'iasi copou']);
});

// "Inapoi" leaves the counties without applying them, so the second tick of "cluj" starts again
// from an unselected option.
test('counties and stores narrow the offers down once they are applied', () => {
  open(OFFERS);
  press(/^Filtreaza/);
  openOptions('region');
  tick('cluj');
  press('Inapoi');
  openOptions('region');
  tick('cluj');
  tick('iasi');
  press('Aplica');
  openOptions('store');
  // Pipera is in Bucureşti, which isn't among the two applied counties.
  expect(screen.queryByTestId('Filters/Option/pipera')).toBeNull();
  // The same name with different letter case and diacritics.
  expect(screen.getByLabelText('Iaşi Copou (2)')).toBeTruthy();
  tick('iasi copou');
  press('Aplica');
  // Applying a group changes only the sheet; the list behind it still has all six offers.
  expect(prices()).toHaveLength(6);
  press('Filtreaza');
  expect(prices()).toEqual([800, 1000]);
  // Two counties and one store.
  expect(screen.getByText(/3 filtre/)).toBeTruthy();

  press(/^Filtreaza/);
  // Clearing needs no further "apply". The offers stay sorted by price afterwards and don't return
  // to the favourite store's first place.
  press('Sterge filtrele');
  press('Sterge');
  expect(prices()).toEqual([600, 700, 800, 900, 1000, 1100]);
});

// Both presses come before the gateway has answered, so the second one must not send another
// request.
test('a unit goes into the cart as the shop’s own, once for two presses', async () => {
  const gateway = scriptGateway({'POST checkout/cart/item': {cart: {token: 'a', cart_items: {}}}});
  const shown = jest.fn();
  const unsubscribe = subscribeToAdditions(shown);
  open(OFFERS.slice(0, 1));
  fireEvent.press(screen.getByTestId('Resealed/AddToCart'));
  fireEvent.press(screen.getByTestId('Resealed/AddToCart'));
  await act(untilIdle);
  unsubscribe();
  const added = {sku: 'TV-900', resealed_code: '900', quantity: 1, seller_id: 1};
  const posts = gateway.requests.filter(({name}) => name === 'POST checkout/cart/item');
  expect(posts.map(({body}) => body)).toEqual([added]);
  expect(shown).toHaveBeenCalledWith(expect.objectContaining(added));
});
