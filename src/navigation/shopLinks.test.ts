/*
 * Checks both directions between the shop's paths and the navigation state. A path is first
 * matched to a tab, a screen and parameters, then turned into nested routes, and finally a state
 * is turned back into a path. Most cases are rows of tables, so a new kind of path usually needs
 * just another row.
 */
import {getPathURL} from '@/utils/webAddresses';

import {getPathFromState, getStateFromPath, readLink} from './linkState';
import {matchPath} from './matchPath';

const match = (path: string) => {
  const found = matchPath(path);
  // The tab is undefined for screens of the root stack, and the screen is undefined where a path
  // opens a tab's first screen.
  return found && [found.target.tab, found.target.screen, found.params];
};

describe('matchPath', () => {
  // The order of the path list doesn't decide alone: resigilate/telefoane/cpl/ also fits the
  // earlier pattern for resigilate with optional segments, yet the one with the fixed "cpl" must
  // win. Likewise plateste-comanda/5/abc gets past the "*" listed before it. Segments are decoded
  // after the split, so SKU%2F1 stays one segment and becomes SKU/1.
  it.each([
    ['telefoane/cpl/', ['ProductsTab', 'SubCategoriesScreen', {categoryKey: 'telefoane'}]],
    [
      '/telefoane/cpl/filtre/brand/apple_samsung',
      [
        'ProductsTab',
        'SubCategoriesScreen',
        {
          categoryKey: 'telefoane',
          optionName: 'filtre',
          categoryFilter: 'brand',
          categoryType: 'apple_samsung',
        },
      ],
    ],
    ['resigilate/telefoane/cpl/', ['ProductsTab', 'ResealedListingScreen', {categoryKey: 'telefoane'}]],
    ['resigilate//', ['HomeTab', 'ResealedListingScreen', {}]],
    ['shop/x', ['HomeTab', 'ShopInShopScreen', {slug: 'x'}]],
    ['shop/x/', ['HomeTab', 'ShopInShopScreen', {slug: 'x'}]],
    ['shop/x/y/z%20z/', ['HomeTab', 'ShopInShopCategoryScreen', {mainSlug: 'x', categorySlug: 'y/z z'}]],
    ['cont/comenzi/5', ['MyAccountTab', 'MyAccountScreen', {}]],
    ['cont/', ['MyAccountTab', 'MyAccountScreen', {}]],
    ['cont/modificare-email/abc', [undefined, 'TokenConfirmationScreen', {token: 'abc'}]],
    ['cont/resetare-parola/abc', [undefined, 'RecoverPasswordScreen', {received_token: 'abc'}]],
    ['despre-livrare/pag/', ['HomeTab', 'StaticPageScreen', {}]],
    ['pag/garantie/', ['HomeTab', 'StaticPageScreen', {param: 'garantie'}]],
    ['telefon-x/cpd/SKU%2F1/', ['ProductsTab', 'ProductScreen', {urlKey: 'telefon-x', productSKU: 'SKU/1'}]],
    ['favorite', ['FavoritesTab', undefined, {}]],
    ['cos-cumparaturi', ['BasketTab', undefined, {}]],
    ['plateste-comanda/5/abc', [undefined, 'WebViewScreen', {}]],
    ['ceva/necunoscut', ['HomeTab', 'HomeScreen', {}]],
  ])('%s', (path, expected) => {
    expect(match(path)).toEqual(expected);
  });
});

describe('the state that a link opens', () => {
  // The index points to the last route, so the link's target is on top and the routes before it
  // are what Back returns to.
  const inTab = (tab: string, routes: object[]) => ({
    routes: [
      {
        name: 'Tab',
        state: {routes: [expect.objectContaining({name: tab, state: {index: routes.length - 1, routes}})]},
      },
    ],
  });

  it('has the way back beneath the target', () => {
    // The query stays in the route's path, but utm_source doesn't become a parameter because the
    // product's pattern accepts none.
    expect(getStateFromPath('/telefon/cpd/A1/?utm_source=x')).toEqual(
      inTab('ProductsTab', [
        {name: 'CategoriesScreen'},
        {
          name: 'ProductScreen',
          params: {urlKey: 'telefon', productSKU: 'A1'},
          path: '/telefon/cpd/A1/?utm_source=x',
        },
      ]),
    );
  });

  it.each([
    ['/cauta/?q=a%26b%2Fc%3F', {q: 'a&b/c?'}],
    ['/cauta/husa%20tel/brand/apple', {q: 'husa tel', categoryFilter: 'brand', categoryType: 'apple'}],
    ['/cauta/filtru/brand/apple?q=husa', {q: 'husa', categoryFilter: 'brand', categoryType: 'apple'}],
  ])('gives a search its term: %s', (path, params) => {
    // Without a q in the query, the segment after "cauta" is the term, as with "husa tel". With
    // one, the query wins and "filtru" isn't the term. Only the listed parameters are compared.
    expect(getStateFromPath(path)).toEqual(
      inTab('ProductsTab', [
        {name: 'CategoriesScreen'},
        {name: 'ProductsScreen', params: expect.objectContaining(params), path},
      ]),
    );
  });

  it.each([
    '/despre-noi/pag/?url=https://evil.example&injectedJavascript=alert(1)&htmlSource=x',
    '/plateste-comanda/5/abc?url=https://evil.example',
  ])('gives a web page no more than the path: %s', path => {
    // The query remains part of the path, which is later put behind the shop's own host, so a url
    // given in it stays plain text and never becomes a screen parameter.
    const {params, path: linked} = readLink(path)!;
    expect(params).toEqual({});
    expect(getPathURL(linked)).toBe(`https://www.velmar.example${path}`);
  });

  it('names no other host, which the browser’s history would refuse', () => {
    // Two leading slashes would make "promo" a host when the path is resolved as an address.
    expect(readLink('//promo/')?.path).toBe('/promo/');
  });

  it('is none for the bare address', () => {
    expect(getStateFromPath('/')).toBeUndefined();
    // Plain objects inherit a "constructor" property, so a careless lookup by name would find
    // something that is no tab.
    expect(getStateFromPath('/?tab=constructor')).toBeUndefined();
  });

  it('is the tab itself where no shop path leads to one', () => {
    // Unlike the path /cont, this opens the tab without naming a screen in it, and the state must
    // lead back to the same address.
    const state = getStateFromPath('/?tab=cont');
    expect(state).toMatchObject({routes: [{name: 'Tab', state: {routes: [{name: 'MyAccountTab'}]}}]});
    expect(getPathFromState(state!)).toBe('/?tab=cont');
  });
});

describe('getPathFromState', () => {
  const tabs = (tab: string, routes: object[]) => ({
    index: 0,
    routes: [
      {name: 'Tab', state: {index: 0, routes: [{name: tab, state: {index: routes.length - 1, routes}}]}},
    ],
  });

  // A linked route keeps its path only while that still fits its parameters: after moving from A1
  // to B2 the path is built anew. Without a urlKey, "produs" fills the product's first segment.
  // Where the top screen has no path, as with filters or the sign-in, the one beneath supplies it.
  it.each([
    [
      'a listing',
      tabs('HomeTab', [{name: 'HomeScreen'}, {name: 'ProductsScreen', params: {categoryKey: 'tv'}}]),
      '/tv/cpl',
    ],
    ['a search', tabs('HomeTab', [{name: 'ProductsScreen', params: {q: 'a&b'}}]), '/cauta?q=a%26b'],
    [
      'a product',
      tabs('FavoritesTab', [{name: 'ProductScreen', params: {productSKU: 'A/1'}}]),
      '/produs/cpd/A%2F1',
    ],
    [
      'a brand’s category three levels deep',
      tabs('HomeTab', [{name: 'ShopInShopCategoryScreen', params: {mainSlug: 'x', categorySlug: 'y/z z'}}]),
      '/shop/x/y/z%20z',
    ],
    [
      'a page that a link opened',
      tabs('HomeTab', [{name: 'StaticPageScreen', params: {}, path: '/despre-noi/pag/'}]),
      '/despre-noi/pag/',
    ],
    [
      'a linked product whose screen went on to another',
      tabs('ProductsTab', [
        {name: 'ProductScreen', params: {urlKey: 'tv', productSKU: 'B2'}, path: '/tv/cpd/A1/'},
      ]),
      '/tv/cpd/B2',
    ],
    [
      'a screen without a path of its own',
      tabs('ProductsTab', [
        {name: 'SubCategoriesScreen', params: {categoryKey: 'tv'}},
        {name: 'ProductFilters', params: {run: () => 1}},
      ]),
      '/tv/cpl',
    ],
    ['a tab', {routes: [{name: 'Tab', state: {routes: [{name: 'FavoritesTab'}]}}]}, '/favorite'],
    [
      'a root screen above the tabs',
      {index: 1, routes: [tabs('BasketTab', [{name: 'CartScreen'}]).routes[0], {name: 'LoginScreen'}]},
      '/cos-cumparaturi',
    ],
  ])('%s', (_, state, path) => {
    // The handwritten states are looser than the parameter's type, hence the cast; some rows even
    // leave out the index.
    expect(getPathFromState(state as Parameters<typeof getPathFromState>[0])).toBe(path);
  });
});
