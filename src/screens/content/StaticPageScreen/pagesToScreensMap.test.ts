import {pagesToScreensMap} from './pagesToScreensMap';

test('the filters of a search and the address of a listing go with their pages', () => {
  const search = {searchTerm: 'husa', searchFiltersUrlKey: '/brand/apple'};
  expect(pagesToScreensMap('catalog/search', '/cauta/husa', search, [])).toMatchObject({
    name: 'ProductsScreen',
    params: {q: 'husa', catalogName: 'husa', categoryFilter: 'brand', categoryType: 'apple'},
  });
  expect(pagesToScreensMap('catalog/category', '/tv/cpl/', {categoryUrlKey: 'tv'}, [])).toEqual({
    name: 'SubCategoriesScreen',
    params: {categoryKey: 'tv', path: '/tv/cpl/'},
    isCatalog: true,
    inProductsTab: true,
  });
  expect(pagesToScreensMap('constructor', undefined, undefined, [])).toBe('unsupported');
});
