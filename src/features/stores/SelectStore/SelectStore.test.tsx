/*
 * Drives the store picker through a rendered screen, with the request for the counties answered by
 * a scripted gateway. openPicker mounts a small host page that keeps the picker's props in state,
 * so a test can change the props, remount the picker or set the favourite store from outside. The
 * tests then read the order of the cards and the calls of applySelectedStore. The switch for the
 * counties is module state, so it has to be set before openPicker runs and is restored after each
 * test.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';

import type {Store} from '@/models/stores';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {postLoginSuccess} from '@/state/session/actions';
import {type AppStore, createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {SelectStore, type SelectStoreProps} from './SelectStore';

// Renders nothing for a sheet, children included, so the queries can't find anything that is
// placed in one.
jest.mock('@/components/sheet/Sheet', () => ({Sheet: () => null}));

/**
 * Alba comes first but has no store below, which lets the tests tell "first county" from "first
 * county with a store".
 */
const regions = [
  {id: 5, name: 'Alba', url_key: 'Alba'},
  {id: 12, name: 'Cluj', url_key: 'Cluj'},
  {id: 287, name: 'Bucureşti', url_key: 'Bucuresti'},
];
const [, CLUJ, CAPITAL] = regions;

/**
 * The county name is in capitals, unlike the list of counties, so matching a store to its county
 * by name has to ignore the letter case.
 */
const storeIn = (region: (typeof regions)[number], id: number, name: string, latitude: string) =>
  ({
    id,
    name,
    latitude,
    longitude: '23.6',
    address: `Str. ${id}`,
    region_id: region.id,
    region_name: region.name.toUpperCase(),
    customer_ship_to_store: 1,
  }) as Store;
/**
 * Four stores in Cluj are just enough for the search field, which lists of up to three don't get.
 * Gara has no usable latitude, so it gets no distance and sorts last.
 */
const stores = [
  storeIn(CLUJ, 1, 'Zorilor', '46.90'),
  storeIn(CLUJ, 2, 'Mărăşti', '46.75'),
  storeIn(CLUJ, 3, 'Gara', 'unknown'),
  storeIn(CLUJ, 4, 'Turda', '46.80'),
  storeIn(CAPITAL, 5, 'Pipera', '44.48'),
];

let areRegionsKnown = true;
/**
 * Does nothing until a page has rendered. Each render replaces it, and setFavorite too, so that
 * they work on the page's current state.
 */
let reopen = () => undefined as void;
let setFavorite: ReturnType<typeof useGeneralState>['setFavoriteStore'];

async function openPicker(props: Partial<SelectStoreProps> = {}, createStore = createAppStore) {
  scriptGateway(areRegionsKnown ? {'GET cms/regions': {regions}} : {});
  const store = createStore();
  const applySelectedStore = jest.fn();
  let update: (changed: Partial<SelectStoreProps>) => void = () => undefined;
  function Page() {
    // The opening serves as the key of the picker and is kept out of its props. Raising it
    // remounts the picker with fresh state, while the other props stay.
    const [{opening, ...changed}, setChanged] = useState({opening: 1, ...props});
    update = next => act(() => setChanged({...changed, opening, ...next}));
    reopen = () => act(() => setChanged({...changed, opening: opening + 1}));
    setFavorite = useGeneralState().setFavoriteStore;
    return <SelectStore key={opening} stores={stores} applySelectedStore={applySelectedStore} {...changed} />;
  }
  renderScreen(Page, {store});
  // The counties, and with a position the localities too, arrive asynchronously. Until then the
  // picker has no county and shows placeholders.
  await act(untilIdle);
  // Looks update up at call time, because a later render replaces the function and an older one
  // would spread outdated props.
  return {applySelectedStore, update: (next: Partial<SelectStoreProps>) => update(next)};
}

/**
 * Lists the names in rendered order. The pattern spells them out because other elements, such as
 * Stores/Search, share the prefix, and slice(7) cuts off the seven characters of "Stores/".
 */
const shownStores = () =>
  screen
    .getAllByTestId(/^Stores\/(Zorilor|Mărăşti|Gara|Turda|Pipera)$/)
    .map(({props}) => props.testID.slice(7));

const customerIn = (region: string) => () => {
  const store = createAppStore();
  store.dispatch(postLoginSuccess({customer: {id: 1}} as never));
  // The address in Alba comes first without being the default, so a picker that took the first
  // address would fail.
  store.dispatch(getAddressesSuccess([{region: 'Alba'}, {region, default_shipping: true}]));
  return store;
};

afterEach(() => {
  areRegionsKnown = true;
  jest.restoreAllMocks();
});

test.each<[string, Partial<SelectStoreProps>, (() => AppStore) | undefined, string]>([
  ['the default county of a guest', {}, undefined, 'Bucureşti'],
  ['where the shopper is', {userLocation: {latitude: 46.77, longitude: 23.6}}, undefined, 'Cluj'],
  ['the county of the default address', {}, customerIn('Cluj'), 'Cluj'],
  ['the default county for an address far from stores', {}, customerIn('Alba'), 'Bucureşti'],
  [
    'the county of the chosen store, wherever the shopper is',
    {selectedStore: stores[4], userLocation: {latitude: 46.77, longitude: 23.6}},
    undefined,
    'Bucureşti',
  ],
  ['the first county with a store', {stores: stores.slice(0, 4)}, undefined, 'Cluj'],
])('begins with %s', async (_, props, createStore, county) => {
  await openPicker(props, createStore);
  expect(screen.getByText(county)).toBeTruthy();
});

test('the nearest stores come first, from the next opening on below a new favourite, and the records stay as they were', async () => {
  // A snapshot as text, to prove at the end that sorting and measuring added no field to the
  // shared records.
  const before = JSON.stringify(stores);
  const {update} = await openPicker({selectedStore: stores[0]});
  expect(shownStores()).toEqual(['Zorilor', 'Mărăşti', 'Gara', 'Turda']);

  update({userLocation: {latitude: 46.75, longitude: 23.6}});
  await act(untilIdle);
  // From latitude 46.75, Mărăşti is at 0 km, Turda 0.05 degrees or 5.56 km away and Zorilor 0.15
  // degrees away. Gara has no distance.
  expect(shownStores()).toEqual(['Mărăşti', 'Turda', 'Zorilor', 'Gara']);
  expect(screen.getByText('5.56 km')).toBeTruthy();
  // One has no coordinates.
  expect(screen.getAllByTestId('Stores/SeeMap')).toHaveLength(3);

  act(() => setFavorite({storeId: 3, storeName: 'Gara'}));
  // The favourite's place is read when the picker mounts, so the order changes only after the
  // reopening below.
  expect(shownStores()).toEqual(['Mărăşti', 'Turda', 'Zorilor', 'Gara']);
  reopen();
  await act(untilIdle);
  expect(shownStores()).toEqual(['Gara', 'Mărăşti', 'Turda', 'Zorilor']);
  fireEvent.changeText(screen.getByTestId('Stores/Search'), 'MARAS');
  expect(shownStores()).toEqual(['Mărăşti']);
  expect(JSON.stringify(stores)).toBe(before);
});

test('a page reports each pick; a sheet only the one that is applied', async () => {
  const {applySelectedStore} = await openPicker({inPopup: false});
  fireEvent.press(screen.getByTestId('Stores/Select'));
  expect(applySelectedStore).toHaveBeenCalledWith(stores[4]);

  const sheet = await openPicker();
  // Nothing is chosen yet, so the button is disabled and this press must not report anything.
  fireEvent.press(screen.getByText('Aplica'));
  fireEvent.press(screen.getByTestId('Stores/Select'));
  expect(sheet.applySelectedStore).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Aplica'));
  expect(sheet.applySelectedStore.mock.calls).toEqual([[stores[4]]]);
});

test('a store can be selected although the list of counties fails to load', async () => {
  // Leaves the request without a scripted answer. The counties are then derived from the stores,
  // which is why the capitals of region_name show up below.
  areRegionsKnown = false;
  const {applySelectedStore} = await openPicker({
    inPopup: false,
    userLocation: {latitude: 46.77, longitude: 23.6},
  });
  expect(screen.getByText('CLUJ')).toBeTruthy();
  fireEvent.press(screen.getAllByTestId('Stores/Select')[0]);
  // From latitude 46.77, Mărăşti is 0.02 degrees away and Turda 0.03, so the first card is
  // stores[1].
  expect(applySelectedStore).toHaveBeenCalledWith(stores[1]);
});
