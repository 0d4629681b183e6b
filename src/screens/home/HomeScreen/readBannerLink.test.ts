/*
 * Checks where banner links lead: unknown paths become web pages with their query kept, known ones
 * open screens, foreign addresses stay outside and an empty link leads nowhere.
 */
import {getPageURL} from '@/utils/webAddresses';

import {readBannerLink} from './readBannerLink';

test.each([
  ['cadouri/primavara?x=1', {kind: 'page', address: getPageURL('/cadouri/primavara?x=1')}],
  [getPageURL('/workshop'), {kind: 'page', address: getPageURL('/workshop')}],
  ['/shop/auralis/', expect.objectContaining({kind: 'screen'})],
  ['https://evil.example/cadouri', {kind: 'outside', address: 'https://evil.example/cadouri'}],
  ['', undefined],
])('a banner with the link "%s"', (link, destination) => {
  expect(readBannerLink(link)).toEqual(destination);
});
