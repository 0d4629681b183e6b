/*
 * Checks how a campaign place becomes a backend request and a link to share, and how its levels
 * lead to a category in the tree. The table builds places in the ways the page does, by opening,
 * by choosing a category and by filtering.
 */
import type {PromotionFilterGroup} from '@/models/promotions';
import {getPageURL} from '@/utils/webAddresses';

import {categoryAt, filteredPlace, getCampaignUrl, openedPlace, placeOf, shareLinkOf} from './campaignPlace';

/**
 * The extra option 'altul' is never ticked, so `group('brand')` stands for a group whose last tick
 * was removed.
 */
const group = (slug: string, ...ticked: string[]): PromotionFilterGroup => ({
  id: 1,
  label: slug,
  slug,
  attribute_code: slug,
  options: [...ticked, 'altul'].map(option => ({
    slug: option,
    label: option,
    count: 1,
    is_selected: option !== 'altul',
  })),
});

/**
 * The two brand ticks end up joined as `a_b`, while the price slug is split into `min_price=100`
 * and `max_price=200`.
 */
const filters = [group('brand', 'a', 'b'), group('price', '100_200')];

test.each([
  ['the current campaign', openedPlace(), '/?include_products=1', ''],
  [
    'a linked category',
    openedPlace({promoSlug: 'bf', promoLevel: 'tv/led'}),
    '/bf/tv%2Fled/?include_products=1',
    '/bf/tv%2Fled',
  ],
  ['a top category', placeOf(['bf', 'tv']), '/bf/tv/?include_products=1', '/bf/tv'],
  ['a deeper one', placeOf(['bf', 'tv', 'led']), '/bf/tv/led', '/bf/tv/led'],
  [
    'a filtered one',
    filteredPlace(placeOf(['bf']), ['bf', 'tv'], filters),
    '/bf/tv?filter=brand:a_b&min_price=100&max_price=200',
    '/bf',
  ],
  [
    'one without its last filter',
    filteredPlace(placeOf(['bf', 'tv']), ['bf', 'tv'], [group('brand')]),
    '/bf/tv?',
    '/bf/tv',
  ],
])('%s: its request and the link to share', (_, place, request, link) => {
  expect(getCampaignUrl(place)).toBe(`promo/campaign${request}`);
  expect(shareLinkOf(place)).toBe(getPageURL(`/promo${link}`));
});

test('a place is found in the tree of the campaign', () => {
  const led = {id: 2, name: 'LED', slug: 'led'};
  const tv = {id: 1, name: 'TV', slug: 'tv', subcategories: [led]};
  // The first level is the campaign's slug and is skipped in the search. `['bf', 'led']` finds
  // nothing because LED is not a top category but a child of TV.
  const found = [['bf', 'tv'], ['bf', 'tv', 'led'], ['bf', 'led'], ['bf'], []].map(levels =>
    categoryAt([tv], placeOf(levels)),
  );
  expect(found).toEqual([tv, led, undefined, undefined, undefined]);
});
