import {
  createCountsRequestUrl,
  createListingRequestUrl,
  filterPathOf,
  getSortOptionsBySource,
  listingOf,
} from './listing';

const filters = {data: 'filter=brand:11_12&min_price=100&max_price=500', priceFilterLength: 1};
const cheapest = {sort_attribute: 'price', sort_direction: 'asc'};

test.each([
  [undefined, undefined, 'telefoane/?'],
  [filters, undefined, 'telefoane/?filter=brand:11_12&min_price=100&max_price=500&'],
  [{data: '', priceFilterLength: 0}, cheapest, 'telefoane/?sort=price&dir=asc'],
  [filters, cheapest, 'telefoane/?filter=brand:11_12&min_price=100&max_price=500&sort=price&dir=asc'],
])('address with the filters %j and the order %j', (filtersData, sort, address) => {
  expect(createListingRequestUrl('telefoane', filtersData, sort)).toBe(address);
});

test('the request for counts ends with the filters', () => {
  expect(createCountsRequestUrl('telefoane', filters)).toBe(`telefoane/?${filters.data}`);
});

test.each([
  [
    {q: 'a&b/c?', categoryKey: 'telefoane'},
    {source: 'search', key: 'a%26b%2Fc%3F'},
  ],
  [{categoryKey: 'tv-audio'}, {source: 'category', key: 'tv-audio'}],
])('%j is listed as %j', (params, listing) => {
  expect(listingOf(params)).toEqual(listing);
});

test('only a search can be sorted by relevance', () => {
  const attributes = (source?: 'search' | 'category') =>
    getSortOptionsBySource(source).map(({sort_attribute}) => sort_attribute);
  expect(attributes('search')).toContain('relevance');
  expect(attributes('category')).toEqual(attributes('search').filter(name => name !== 'relevance'));
  expect(attributes()).toEqual(attributes('category'));
});

test.each([
  [
    {
      categoryKey: 'telefoane',
      subCategoryFilter1: 'order',
      categoryType: 'apple',
      categoryFilter: 'brand-3334',
    },
    'brand-3334/apple/order',
  ],
  [{categoryFilter: '', categoryType: 'apple'}, '/apple'],
  [undefined, ''],
])('the filter path of %j is "%s"', (params, path) => {
  expect(filterPathOf(params)).toBe(path);
});
