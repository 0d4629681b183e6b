/*
 * Renders the promotions screen with a scripted campaign and checks what appears of it:
 * categories, prices and section buttons. `open` supplies one product in two categories, and a
 * test passes in just the campaign fields that it wants to vary.
 */
import {act, screen} from '@testing-library/react-native';

import * as links from '@/platform/links';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {NewPromotionsScreen} from './NewPromotionsScreen';

// React Native's own list takes the place of FlashList, so the items render in the test without a
// native layout.
jest.mock('@shopify/flash-list', () => ({FlashList: jest.requireActual('react-native').FlatList}));

const category = (id: number, name: string) => ({id, name, slug: name.toLowerCase(), product_ids: [7]});

/**
 * The link points to a foreign host on purpose, for the test of the section button. `campaign` is
 * spread last, so a test can override the default fields.
 */
async function open(campaign: object) {
  const properties = {view_all_link: 'https://alt-site.example/promo/bf', view_all_text: 'Toata oferta'};
  scriptGateway({
    'GET promo/campaign/?include_products=1': {
      campaign: {slug: 'bf', name: 'Campanie', display_type: 1, is_teaser: 0, ...campaign},
      category: {...category(1, 'TV'), properties},
      products: {7: {entity_id: 7, sku: 'A1', name: 'Televizor', display_type: 0, price: 9, final_price: 8}},
      tree: [category(1, 'TV'), category(2, 'Audio')],
    },
  });
  renderScreen(NewPromotionsScreen, {name: 'PromotionsScreen'});
  await act(untilIdle);
}
afterEach(() => jest.restoreAllMocks());

// The last column is the number of category buttons: both categories with a banner, none without.
// The product must show either way.
test.each([
  ['with a banner', {banner3: '/bf.jpg'}, 2],
  ['without one', {}, 0],
])('a campaign %s: its categories above the products', async (_, properties, count) => {
  await open({properties});
  expect(screen.getByText('Televizor')).toBeTruthy();
  expect(screen.queryAllByTestId('Campaign/Category')).toHaveLength(count);
});

test('a product costs what it costs after the discount', async () => {
  await open({});
  expect(screen.getByLabelText('8,00 lei')).toBeTruthy();
});

// The button is there and can be pressed, but its link leads to another host, so no address may be
// opened.
test('a section leads only into the shop', async () => {
  const openAddress = jest.spyOn(links, 'openAddress').mockResolvedValue(true);
  await open({});
  await press('Campaign/SectionButton');
  expect(openAddress).not.toHaveBeenCalled();
});
