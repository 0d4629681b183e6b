/*
 * Checks which links name a brand: "shop" has to be a whole path segment, so "workshop/garantie"
 * has none, and complete web addresses don't count.
 */
import {buildSettings} from '@/config/buildSettings';

import {brandOfLink} from './brandOfLink';

test.each([
  ['/shop/brandx/tv', 'brandx'],
  ['shop/brandx?utm_source=app', 'brandx'],
  ['promo/shop/brandx', 'brandx'],
  ['pag/garantie', undefined],
  ['workshop/garantie', undefined],
  [`${buildSettings.BASE_URL}/shop/brandx/tv`, undefined],
  ['', undefined],
])('the banner with the link "%s" leads to the brand %s', (link, brand) => {
  expect(brandOfLink(link)).toBe(brand);
});
