import * as navigate from '@/navigation/navigate';
import {getPageURL} from '@/utils/webAddresses';

import {openBrandLink} from './openBrandLink';

jest.mock('@/navigation/navigate', () => ({
  navigateTo: jest.fn(),
  openLink: jest.fn(),
  openLinkInReach: jest.fn(),
}));

test.each([
  [
    'a static page of the shop',
    '/pag/garantie',
    ['WebViewScreen', {title: 'Velmar', url: getPageURL('/pag/garantie')}],
  ],
  ["the second edition's domain, which stands for no link", 'keldaro.example', undefined],
])('%s', (_, link, expected) => {
  openBrandLink(link);
  expect(jest.mocked(navigate.navigateTo).mock.lastCall).toEqual(expected);
  expect(navigate.openLink).not.toHaveBeenCalled();
  expect(navigate.openLinkInReach).not.toHaveBeenCalled();
  jest.clearAllMocks();
});
