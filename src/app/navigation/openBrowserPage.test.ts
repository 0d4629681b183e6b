/*
 * Checks that only web addresses of the shop whose path ends in a known file extension go to a
 * browser, whatever the extension's case and even with a query behind it.
 */
import * as links from '@/platform/links';

import {openBrowserPage} from './openBrowserPage';

test.each([
  ['https://www.velmar.example/documente/termeni.pdf', true],
  ['https://www.velmar.example/documente/termeni.pdf?v=2', true],
  ['https://www.velmar.example/televizor/cpd/TVL1001/', false],
  ['https://www.velmar.example/promo/regulament.PDF', true],
  ['https://www.velmar.example/despre/pag/', false],
  ['https://www.velmar.example/ceva/necunoscut/', false],
  ['https://www.velmar.example/cont/', false],
  ['https://www.velmar.example', false],
  ['velmar://documente/termeni.pdf', false],
  ['https://evil.example/documente/termeni.pdf', false],
])('of the links that open the app, %s is for a browser: %s', (url, isForBrowser) => {
  const openAddress = jest.spyOn(links, 'openAddress').mockResolvedValue(true);
  expect(openBrowserPage(url)).toBe(isForBrowser);
  // Also proves that the address is passed on whole, with its query.
  expect(openAddress.mock.calls).toEqual(isForBrowser ? [[url]] : []);
  openAddress.mockRestore();
});
