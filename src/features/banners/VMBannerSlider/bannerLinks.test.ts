/*
 * Checks the way of a banner from the CMS data to its target: choosing the picture and link for
 * the device, classifying the link, and reading a campaign's parameters from it. The shop and
 * picture hosts come from the build settings, so the expectations follow the configured edition.
 */
import {buildSettings} from '@/config/buildSettings';

import {formatStaticUrl, promotionParams} from './promotionPath';
import {BannerType, processBanners, processImageBanners} from './sliderBanners';

const {BASE_URL: shop, BANNERS_CDN_URL: pictures} = buildSettings;
const {StaticBannerInWebview: page, StaticBannerInBrowser: browser, BannerWithPageInApp: app} = BannerType;

// A row without a fourth value expects the link unchanged. Static pages are recognised by whole
// path segments, which is why "/pagini/x" doesn't count as "pag".
test.each([
  ['a foreign address', 'https://other.example/x', browser, 'https://other.example/x'],
  ['a foreign address that names the shop', `https://other.example/?to=${shop}/pag/x`, browser],
  ['a foreign host that begins like the shop', `${shop}.other.example/promo/x`, browser],
  ['a path of a static page', '/pag/garantie', page, `${shop}/pag/garantie`],
  ['the same without its first slash', 'pag/garantie', page, `${shop}/pag/garantie`],
  ['an address of a static page', `${shop}/solutii-finantare`, page, `${shop}/solutii-finantare`],
  ['a segment that only begins like one', '/pagini/x', app, '/pagini/x'],
  ['a campaign', `${shop}/promo/black-friday`, app, `${shop}/promo/black-friday`],
  ['no link', undefined, app, undefined],
])('%s is opened where it belongs', (_, link, bannerType, target = link) => {
  const banner = {imageUri: 'picture', link};
  // The first banner has no picture and must disappear in each case.
  expect(processBanners([{link}, banner])).toEqual([{imageUri: 'picture', link: target, bannerType}]);
});

test.each([
  [`${shop}/promo/black-friday/tv`, {promoSlug: 'black-friday', promoLevel: 'tv'}],
  ['promo/black-friday', {promoSlug: 'black-friday'}],
  [
    '/promo/black-friday/tv/led/?utm_source=app',
    {promoSlug: 'black-friday', promoLevel: 'tv', promoSecLevel: 'led'},
  ],
  ['/promo/', undefined],
  ['/tv-promo/cpl/', undefined],
  ['/tv/cpl/', undefined],
])('%s opens its campaign', (link, params) => {
  // toEqual ignores undefined properties, so rows may leave out levels that the result holds as
  // undefined. "/promo/" leaves an empty slug and therefore gives no parameters.
  expect(promotionParams(formatStaticUrl(link))).toEqual(params);
});

test('a device gets the pictures that are made for its kind, with the link for the app first', () => {
  const groups = [
    {
      images: [
        {file_mobile: '/1.jpg', url_mobile: '', url: '/a'},
        {file_tablet: '/2.jpg', url: '/b'},
      ],
    },
    {},
    {images: [{file_mobile: '/3.jpg', file_tablet: '/4.jpg', url_mobile: '/c', url: '/d'}]},
  ];
  // The empty url_mobile of the first picture falls back to url. The second has no phone picture
  // and is left out, as is the group without images.
  expect(processImageBanners(groups)).toEqual([
    {imageUri: `${pictures}/1.jpg`, link: '/a'},
    {imageUri: `${pictures}/3.jpg`, link: '/c'},
  ]);
  expect(processImageBanners(groups, true)).toEqual([
    {imageUri: `${pictures}/2.jpg`, link: '/b'},
    {imageUri: `${pictures}/4.jpg`, link: '/c'},
  ]);
});
