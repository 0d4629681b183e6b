/*
 * Checks the pure rules of the listing: the next page, equality of listings, what Back undoes,
 * when the category shows, the rows of applied filters and the scroll thumb. The helpers build
 * partial objects and cast them, so they hold only the fields that the rules read.
 */
import type {ListingMeta} from '@/models/catalogue';
import type {ProductsList} from '@/state/listing/types';

import {appliedFilterRows, selectApplied} from './appliedFilters';
import {choiceToUndo, isSameListing, listedCategory, nextPageRequest} from './listingRules';
import {thumbOffset, thumbWidth} from './scrollThumb';

const meta = (page: number, total_pages: number) => ({page, total_pages}) as ListingMeta;
/**
 * By default two products from page 1 of 3 with nothing loading, a state that does ask for a next
 * page. Each case overrides just what it is about.
 */
const held = (list: Partial<ProductsList>) =>
  ({
    products: [{}, {}],
    meta: meta(1, 3),
    isLoading: false,
    requestUrl: 'telefoane',
    ...list,
  }) as ProductsList;

// A request that already has a query keeps it, and a plain one gets an empty query. Without meta
// the page follows from the products held: two fill at most one page, so page 2 is next.
test.each([
  [{}, {url: 'telefoane/?', page: 2}],
  [
    {meta: meta(2, 3), requestUrl: 'telefoane/?sort=price&dir=asc'},
    {url: 'telefoane/?sort=price&dir=asc', page: 3},
  ],
  [{meta: null}, {url: 'telefoane/?', page: 2}],
  [{meta: meta(3, 3)}, undefined],
  [{isLoading: true}, undefined],
  [{products: []}, undefined],
])('after %j the list asks for %j', (list, request) => {
  expect(nextPageRequest(held(list as Partial<ProductsList>))).toEqual(request);
});

test('a plain listing is the same with and without its empty query, but not a search for its key', () => {
  const phones = {source: 'category', requestUrl: 'telefoane'} as const;
  expect(isSameListing(phones, {...phones, requestUrl: 'telefoane/?'})).toBe(true);
  expect(isSameListing(phones, {...phones, requestUrl: 'telefoane/?sort=price&dir=asc'})).toBe(false);
  expect(isSameListing(phones, {...phones, source: 'search'})).toBe(false);
});

const apple = {data: 'filter=brand:1', priceFilterLength: 0};
const none = {data: '', priceFilterLength: 0};
const appleOfSeller = {data: 'filter=seller_ids:12&filter=brand:1', priceFilterLength: 0};
const seller = {data: 'filter=seller_ids:12', priceFilterLength: 0};
const cheapest = {sort_attribute: 'price', sort_direction: 'asc'};
const bestSellers = {sort_attribute: 'best_buy', sort_direction: 'desc'};

// The number is the count of active filters from the last answer. It contradicts the choice in the
// third and fourth cases, where the choice has to win: a filter just added is undone despite 0,
// and one just removed isn't undone again despite 1.
test.each([
  ['filters before the order', {filters: apple, sort: cheapest}, 1, {filters: {data: ''}}],
  ['the order', {sort: cheapest}, 0, {sort: bestSellers}],
  ['filters that the answer lacks so far', {filters: apple}, 0, {filters: none}],
  ['nothing twice while the answer is on its way', {filters: none}, 1, undefined],
  ['nothing of a plain listing', {sort: bestSellers}, 0, undefined],
  ["not the seller of a seller's listing", {filters: seller, sellerFilter: seller}, 1, undefined],
  ['not the removal of the seller', {filters: none, sellerFilter: seller}, 0, undefined],
  ['what was added to the seller', {filters: appleOfSeller, sellerFilter: seller}, 2, {filters: seller}],
])('Back undoes %s', (_, choice, activeFilters, undone) => {
  const result = choiceToUndo(choice, activeFilters);
  if (undone) {
    // Matches partially, so a case may name just the fields that matter, as the first one does
    // with its empty data.
    expect(result).toMatchObject(undone);
  } else {
    expect(result).toBeUndefined();
  }
});

test('a category is shown once the listing lies within it', () => {
  const data = {url_key: 'telefoane', name: 'Telefoane'} as never;
  const breadcrumbs = [{url_key: 'telefoane', name: 'Telefoane', level: 2}];
  const isPending = (crumbs: typeof breadcrumbs, isLoading: boolean) =>
    listedCategory('telefoane', crumbs, {isLoading}).isCategoryPending;
  expect(listedCategory('telefoane', breadcrumbs, {data, isLoading: false})).toEqual({
    category: data,
    isCategoryPending: false,
  });
  // A loaded record alone isn't enough: without the breadcrumb the category stays hidden.
  expect(listedCategory('telefoane', [], {data, isLoading: false}).category).toBeUndefined();
  expect([isPending(breadcrumbs, true), isPending(breadcrumbs, false), isPending([], true)]).toEqual([
    true,
    false,
    false,
  ]);
});

test('applied options stand in rows by the label of their group, whatever the groups mark', () => {
  const option = (slug: string, is_selected = false, attributeSlug?: string) => ({
    slug,
    attributeSlug,
    is_selected,
    label: slug,
    value: slug,
    count: 1,
  });
  const group = (attribute_code: string, label: string, ...filters: ReturnType<typeof option>[]) => ({
    attribute_code,
    label,
    filters,
    slug: attribute_code,
    is_selected: false,
  });
  // Two groups share the label Brand, two options share the slug "da" and differ only in
  // attributeSlug, and "apple" occurs under both brand and sellers. The mark on "nordek" is out of
  // date, as it isn't among the applied options.
  const groups = [
    group('brand', 'Brand', option('apple'), option('nordek', true)),
    group('general', 'Functii', option('da', false, 'nfc'), option('da', false, '5g')),
    group('brand_2', 'Brand', option('orlexa')),
    group('sellers', 'Vanzator', option('apple')),
  ];
  // An option without categoryAttributeCode may match in any group, while "apple" is bound to
  // brand, so the one under sellers stays unselected. The rows follow the order of the groups,
  // which puts "apple" before "orlexa".
  const applied = [
    option('orlexa'),
    {...option('apple'), categoryAttributeCode: 'brand'},
    option('da', false, '5g'),
  ];
  const rows = appliedFilterRows(selectApplied(groups, applied));
  expect(
    rows.map(({label, filters}) => [label, filters.map(({slug, attributeSlug}) => attributeSlug ?? slug)]),
  ).toEqual([
    ['Brand', ['apple', 'orlexa']],
    ['Functii', ['5g']],
  ]);
});

test('the thumb of the scroll bar covers the visible share and stays on its track', () => {
  expect(thumbWidth(360, 720)).toBe(180);
  expect(thumbWidth(360, 200)).toBe(360);
  // The thumb is 180 wide on a track of 360, so its offset ends at 180. The three offsets scale to
  // -10, 50 and 450, and the outer two are clamped to 0 and 180.
  expect([-20, 100, 900].map(offset => thumbOffset(offset, 360, 720))).toEqual([0, 50, 180]);
});
