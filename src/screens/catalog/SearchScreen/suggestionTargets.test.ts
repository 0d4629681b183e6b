/*
 * Checks which destination a suggested category or page leads to, and when the search key skips
 * the listing.
 */
import {getPageURL} from '@/utils/webAddresses';

import {categoryTargetOf, pageTargetOf, redirectUriOf} from './suggestionTargets';

// `url_absolute` wins over `url` when both are present. A path gets the shop's address in front,
// while a full address, even one on localhost, stays unchanged.
test.each([
  [{url: 'telefoane'}, {kind: 'category', key: 'telefoane'}],
  [{url: 'resigilate/telefoane'}, {kind: 'resealedCategory', key: 'telefoane'}],
  [
    {url: 'telefoane', url_absolute: '/telefoane/cpl/'},
    {kind: 'link', address: getPageURL('/telefoane/cpl/')},
  ],
  [
    {url: 'telefoane', url_absolute: 'https://www.velmar.example/telefoane/cpl/'},
    {kind: 'link', address: 'https://www.velmar.example/telefoane/cpl/'},
  ],
  [
    {url: 'telefoane', url_absolute: 'http://localhost:4400/telefoane/cpl/'},
    {kind: 'link', address: 'http://localhost:4400/telefoane/cpl/'},
  ],
])('the category %j', (category, target) =>
  expect(categoryTargetOf({name: 'Telefoane', ...category})).toEqual(target),
);

// The address of the brand list has nothing after "/branduri/", so without a slug it goes to the
// browser.
test.each([
  [getPageURL('/card-cadou/'), {kind: 'link', address: getPageURL('/card-cadou/')}],
  [getPageURL('/branduri/apple'), {kind: 'brand', slug: 'apple'}],
  [getPageURL('/branduri/'), {kind: 'browser', address: getPageURL('/branduri/')}],
  ['https://energie.example/eticheta', {kind: 'browser', address: 'https://energie.example/eticheta'}],
])('the page %s', (url, target) => expect(pageTargetOf({title: 'Pagina', url})).toEqual(target));

// Only the first page counts: in the last case a native page stands second, and there is still no
// redirect.
test('the search key leads to a page of the app only when no term was suggested', () => {
  const pages = [{title: 'Card cadou', url: getPageURL('/card-cadou/')}];
  expect(redirectUriOf({pages})).toBe(pages[0].url);
  expect(redirectUriOf({pages, terms: ['card de memorie']})).toBeUndefined();
  expect(redirectUriOf({pages: [{title: 'Retur', url: getPageURL('/pag/retur')}, ...pages]})).toBeUndefined();
});
