/*
 * Checks how a brand banner's link is sorted into brand page, static page, plain link or nothing.
 */
import {buildSettings} from '@/config/buildSettings';

import {shopBannerTarget} from './shopBannerTarget';

const {BASE_URL: shop} = buildSettings;

// The slash at the end of "promo/shop/brandx/" leaves an empty last segment, hence no brand.
// Complete addresses stay links even when their path names one.
test.each([
  ['/shop/brandx/tv', {kind: 'brandPage', slug: 'brandx'}],
  ['shop/brandx?utm_source=app', {kind: 'brandPage', slug: 'brandx'}],
  ['promo/shop/brandx', {kind: 'brandPage', slug: 'brandx'}],
  ['promo/shop/brandx/', undefined],
  ['pag/garantie', {kind: 'staticPage', url: `${shop}/pag/garantie`}],
  ['pag/livrare.html', {kind: 'staticPage', url: `${shop}/pag/livrare.html`}],
  [`${shop}/shop/brandx`, {kind: 'link', url: `${shop}/shop/brandx`}],
  ['workshop-page', undefined],
  ['', undefined],
])('a brand banner with the link "%s"', (link, target) => {
  expect(shopBannerTarget(link)).toEqual(target);
});
