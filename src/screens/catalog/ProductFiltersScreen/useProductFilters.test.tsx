/*
 * Runs `useProductFilters` with a real store and a scripted gateway, so each test follows a press
 * through the requests and the reducers back to the groups on screen. `openFilters` first loads a
 * listing, as the filters need one beneath them, and returns helpers that read the hook's current
 * result. The tests cover answers in the wrong order, several changes within one render, failed
 * requests, clearing, and the two ways of leaving.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {selectedOptions} from '@/features/filters/filterGroups';
import type {FilterGroup, FiltersData} from '@/models/filters';
import {getProductsListStart} from '@/state/listing/actions';
import {getProductsListState, getSelectedFilters} from '@/state/selectors';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {useProductFilters} from './useProductFilters';

const scrollToTopFlatlist = jest.fn<void, [boolean, FiltersData]>();
/**
 * `goBack` sets `isOpen` to false and `isFocused` reads it, so a second call of `apply` or `close`
 * finds the screen already left.
 */
const mockNavigation = {isOpen: true, isFocused: () => mockNavigation.isOpen, goBack: jest.fn()};
const mockParams = {categoryKey: 'tv', scrollToTopFlatlist};
jest.mock('@/navigation/routeParams', () => ({
  useAppNavigation: () => mockNavigation,
  useRouteParams: () => mockParams,
}));

const BRANDS = ['apple', 'nordek', 'orlexa'];
const [APPLE, NORDEK] = BRANDS;

/** A response with these brands selected and `count` products for each. */
const answer = (chosen: string[], count: number) => ({
  products: [{sku: chosen.join('+') || 'all'}],
  meta: {page: 1, total_pages: 1, items: count},
  breadcrumbs: [],
  layeredNavigation: [
    {
      attribute_code: 'brand',
      slug: 'brand',
      label: 'Brand',
      is_selected: chosen.length > 0,
      filters: BRANDS.map(slug => ({
        slug,
        label: slug,
        value: slug,
        count,
        is_selected: chosen.includes(slug),
      })),
    },
  ],
});

/**
 * The request that fills the store before the filters open; it has no slash before its question
 * mark, unlike those sent by the filters.
 */
const PLAIN = 'GET catalog/category/tv?page=1&size=12';
const UNFILTERED = 'GET catalog/category/tv/?&page=1&size=12';
/**
 * The counts and the listing have the same path and filter. The doubled "&" in the listing's
 * address is what lets a test script or hold one without the other: for apple and nordek it reads
 * `filter=brand:apple_nordek&&page=1`.
 */
const countsOf = (...brands: string[]) =>
  `GET catalog/category/tv/?filter=brand:${brands.join('_')}&page=1&size=12`;
const listingOf = (...brands: string[]) =>
  `GET catalog/category/tv/?filter=brand:${brands.join('_')}&&page=1&size=12`;

/**
 * `chosen` are the brands already selected in the first answer, each with a count of 9.
 */
async function openFilters(chosen: string[] = []) {
  const gateway = scriptGateway({[PLAIN]: answer(chosen, 9)});
  const store = createAppStore();
  store.dispatch(getProductsListStart('tv', 'category', 1));
  await untilIdle();
  const wrapper = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>;
  const {result} = renderHook(() => useProductFilters(), {wrapper});
  // Forgets the first listing request, so that `names()` lists what the filters themselves have
  // sent.
  gateway.requests.length = 0;

  // A function rather than a value: the groups are replaced with each change, and an object kept
  // from before would be outdated.
  const group = () => result.current.groups[0] as FilterGroup;
  const brand = (slug: string) => group().filters.find(option => option.slug === slug)!;
  return {
    gateway,
    store,
    filters: result,
    group,
    brand,
    press: (slug: string) => act(() => result.current.pressOption(group(), brand(slug))),
    chosen: () => selectedOptions(result.current.groups).map(({slug}) => slug),
    rows: () => getProductsListState(store.getState()).map(({sku}) => sku),
  };
}

// The navigation object is shared by all tests, so a screen left in one has to be opened again for
// the next.
beforeEach(() => {
  mockNavigation.isOpen = true;
  mockNavigation.goBack.mockImplementation(() => {
    mockNavigation.isOpen = false;
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

// The answer for both brands comes first and carries a count of 5; the two for apple alone carry 2
// and come later. A count of 5 and the row "apple+nordek" at the end show that neither late answer
// was taken.
test('a choice shows at once, and late counts of an older one change nothing', async () => {
  const {gateway, filters, brand, press, chosen, rows} = await openFilters();
  const olderCounts = gateway.hold(countsOf(APPLE));
  const olderListing = gateway.hold(listingOf(APPLE));
  const newerListing = gateway.hold(listingOf(APPLE, NORDEK));

  press(APPLE);
  press(NORDEK);
  expect(chosen()).toEqual([APPLE, NORDEK]);
  expect(filters.current.isLoading).toBe(true);

  await act(() => newerListing.answer(answer([APPLE, NORDEK], 5)));
  await act(() => olderCounts.answer(answer([APPLE], 2)));
  await act(() => olderListing.answer(answer([APPLE], 2)));
  expect(chosen()).toEqual([APPLE, NORDEK]);
  expect(brand(APPLE).count).toBe(5);
  expect(rows()).toEqual(['apple+nordek']);
  expect(filters.current.isLoading).toBe(false);
});

// Both calls use the function and the group of the same render. The second must start from the
// result of the first: apple and nordek, then nordek, then none. Starting from the rendered groups
// would bring apple back.
test('two filters that are removed before the next render are both removed', async () => {
  const {filters, group, brand, chosen} = await openFilters([APPLE, NORDEK]);
  const {removeOption} = filters.current;
  const [drawnGroup, apple, nordek] = [group(), brand(APPLE), brand(NORDEK)];
  await act(async () => {
    removeOption(drawnGroup, apple);
    removeOption(drawnGroup, nordek);
    await untilIdle();
  });
  expect(chosen()).toEqual([]);
});

test('a choice is kept after a lost connection, and the next one is added to it', async () => {
  const {gateway, store, filters, press, chosen} = await openFilters();
  await act(async () => {
    press(APPLE);
    await untilIdle();
  });
  // No answer is scripted for apple, so the requests fail and the store loses its groups, while
  // the hook goes on showing the choice.
  expect(filters.current).toMatchObject({areStored: false, isLoading: false});
  expect(chosen()).toEqual([APPLE]);

  // Scripting the listing alone is enough for `recover`, since its answer carries the filter
  // groups too.
  gateway.answer(listingOf(APPLE), answer([APPLE], 2));
  await act(async () => {
    filters.current.recover();
    await untilIdle();
  });
  expect(filters.current.areStored).toBe(true);
  expect(getSelectedFilters(store.getState())).toMatchObject([{slug: APPLE}]);
  expect(chosen()).toEqual([APPLE]);
});

// Without filters the address keeps a lone "&" after the question mark, as in `UNFILTERED`. The
// selection saved in the store is checked as well as the one on screen.
test('all filters are cleared at once, for the pages that follow too', async () => {
  const {gateway, store, filters, chosen, rows} = await openFilters([APPLE, NORDEK]);
  expect(filters.current.hasFilters).toBe(true);
  gateway.answer(UNFILTERED, answer([], 9));
  await act(async () => {
    filters.current.clearAll();
    await untilIdle();
  });
  expect(chosen()).toEqual([]);
  expect(filters.current.hasFilters).toBe(false);
  expect(getSelectedFilters(store.getState())).toEqual([]);
  expect(rows()).toEqual(['all']);
  expect(scrollToTopFlatlist).toHaveBeenLastCalledWith(true, {data: '', priceFilterLength: 0});
});

// Both calls happen before a render, so it is the navigation, not React state, that stops the
// second. The single request also shows that applying doesn't ask for counts.
test('applying twice loads the listing once more and goes back once', async () => {
  const {gateway, store, filters} = await openFilters([APPLE]);
  gateway.answer(listingOf(APPLE), answer([APPLE], 2));
  await act(async () => {
    filters.current.apply();
    filters.current.apply();
    await untilIdle();
  });
  expect(gateway.names()).toEqual([listingOf(APPLE)]);
  expect(getSelectedFilters(store.getState())).toMatchObject([{slug: APPLE}]);
  expect(scrollToTopFlatlist).toHaveBeenCalledTimes(1);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('leaving without applying keeps what was changed', async () => {
  const {gateway, filters, press, rows} = await openFilters();
  gateway.answer(listingOf(APPLE), answer([APPLE], 2));
  await act(async () => {
    press(APPLE);
    filters.current.close();
    await untilIdle();
  });
  // Both requests come from the press; `close` adds none and takes nothing back.
  expect(gateway.names()).toEqual([countsOf(APPLE), listingOf(APPLE)]);
  expect(rows()).toEqual(['apple']);
  expect(scrollToTopFlatlist).toHaveBeenCalledWith(true, {data: 'filter=brand:apple', priceFilterLength: 0});
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});
