/*
 * Tests the parameters that the tracking functions send for the cart, purchases, products and
 * campaign links. Permission is mocked as granted and the analytics service is replaced by two
 * mock functions, so each test calls a tracking function and reads the arguments of the last call.
 * Purchases arrive at logPurchase and the other events at logEvent. The prices and quantities in
 * the test data differ enough to show which source a value was taken from.
 */
import {Services} from '@/gateway/services/Services';
import type {Cart, CartLine} from '@/models/cart';
import type {PlacedOrder} from '@/models/payments';
import type {Store} from '@/models/stores';

import {buildCommonEventParams} from './commonEventParams';
import * as tracking from './tracking';

jest.mock('./isTrackingAllowed', () => ({isTrackingAllowed: () => true}));

type Report = Record<string, unknown> & {items: Record<string, unknown>[]};

const logEvent = jest.fn<void, [string, Report]>();
const logPurchase = jest.fn<void, [Report]>();
Object.assign(Services, {analyticsService: {logEvent, logPurchase}});

// lastEvent reads the latest call and several tests expect none, so calls of an earlier test must
// not remain.
afterEach(() => {
  logEvent.mockClear();
  logPurchase.mockClear();
});

const line = (fields: Partial<CartLine>) => fields as CartLine;
/**
 * The builder changes the case of both texts, so events carry "Cart screen" and "checkout".
 */
const common = buildCommonEventParams(false, 'cart screen', 'Checkout');
const lastEvent = () => logEvent.mock.lastCall as [string, Report];

// The undefined location and the empty content group must not show up in the result.
test.each([
  [buildCommonEventParams(false, undefined, 'Home'), {visitor_login_state: 'false', content_group: 'home'}],
  [
    buildCommonEventParams(true, 'cart screen', ''),
    {visitor_login_state: 'true', interaction_location: 'Cart screen'},
  ],
])('common parameters %j', (params, expected) => {
  expect(params).toEqual({environment: 'Velmar', ...expected});
});

describe('cart events', () => {
  // The name is longer than the limit of 99 characters, and two rules show how coupons are joined.
  // The missing brand and the single breadcrumb bring out the empty defaults.
  const phone = line({
    sku: 'A1',
    name: 'x'.repeat(120),
    seller_id: 7,
    seller_name: 'Partener',
    selling_price: 10.1,
    stock_status: 3,
    preorder_release_date: '2027-03-01 00:00:00',
    breadcrumbs: [{name: 'Telefoane'}],
    applied_cart_rules: [{coupon_code: 'IARNA'}, {coupon_code: 'APP10'}],
  });
  // The quantity is the number of units in one pack, not the number of packs.
  const packLine = (sku: string, quantity: number) =>
    line({sku, selling_price: 20.2, additional_data: {bundle_info: {id: 5, quantity}}});
  // The keys join the sku or the pack id with the seller id, as the lookup of the changed line
  // expects.
  const cart = {
    total: 50,
    cart_items: {A1_7: phone},
    bundle_items: {'5_1': {id: 5, seller_id: 1, products: [packLine('B1', 1), packLine('B2', 2)]}},
  } as unknown as Cart;

  test('describe the added line', () => {
    tracking.trackProductAddToCart(
      {cart, payload: {sku: 'A1', seller_id: 7, productName: 'Telefon'}, meta: {actionQuantity: 2}},
      common,
    );
    const [name, {items, ...event}] = lastEvent();
    expect(name).toBe('add_to_cart');
    // The value is the price of one unit, though two were added.
    expect(event).toEqual({
      ...common,
      list_name: 'Cart screen',
      event_scoped_item_name: 'Telefon',
      event_scoped_item_id: 'A1',
      currency: 'RON',
      value: 10.1,
    });
    // The stock text tells that it is a pre-order, without the date. The line has no discount, and
    // toEqual treats an undefined field as absent.
    expect(items).toEqual([
      {
        item_id: 'A1',
        item_name: 'x'.repeat(99),
        item_list_name: 'Cart screen',
        item_category: 'Telefoane',
        item_category2: '',
        item_category3: '',
        item_brand: '',
        affiliation: 'Partener',
        affiliation_id: 7,
        quantity: 2,
        price: 10.1,
        stock_status: 'precomanda',
        is_resealed: 'false',
        item_coupon: 'IARNA, APP10',
      },
    ]);
  });

  test('describe each product of an added pack', () => {
    tracking.trackProductAddToCart({cart, payload: {bundle_id: 5, sellerId: 1}, meta: {actionQuantity: 3}});
    const [, event] = lastEvent();
    // Three packs with one B1 and two B2 each give 3 × 1 and 3 × 2 units. The value below counts
    // each price once: 20.2 + 20.2.
    expect(event.items.map(({item_id, quantity}) => [item_id, quantity])).toEqual([
      ['B1', 3],
      ['B2', 6],
    ]);
    expect(event.value).toBe(40.4);
  });

  test('read a removed line from the cart before the removal; an unknown line has empty values', () => {
    const payload = {sku: 'A1', seller_id: 7};
    tracking.trackProductRemoveFromCart({payload, meta: {actionQuantity: 1, initialCart: cart}});
    expect(lastEvent()[1]).toMatchObject({event_scoped_item_id: 'A1', value: 10.1});

    // Without initialCart the lookup finds nothing, and an item with empty values is still
    // reported.
    tracking.trackProductRemoveFromCart({payload, meta: {actionQuantity: 1}});
    expect(lastEvent()[1]).toMatchObject({value: 0, items: [{item_id: '', stock_status: 'N/A', price: 0}]});
  });

  test('are not sent for services that are added to a line', () => {
    tracking.trackProductAddToCart({cart, payload: {sku: 'GAR', parentId: 4}, meta: {actionQuantity: 1}});
    expect(logEvent).not.toHaveBeenCalled();
  });

  // regional_delivery has no label at this step, while the purchase event below gives it one.
  test.each([
    ['abroad_delivery', 'Livrare in strainatate'],
    ['abroad', 'Livrare in strainatate'],
    ['regional_delivery', ''],
  ])('name the delivery %s', (method, label) => {
    tracking.trackAddShippingInfo({...cart, shipping_method: method} as Cart);
    expect(lastEvent()[1]).toMatchObject({shipping_tier: label, value: 50, coupon: ''});
  });
});

// Each row adds fields to an order and lists the parameters that depend on them. The expected tax
// equals the total × 19 / 119, rounded: 238 gives 38 and 100 gives 15.97. A shipping tax without a
// value adds nothing, and other_tax joins both other kinds: 0.5 + 2 = 2.5. Deliveries that don't
// go through a store have "online" as their store_id.
test.each<[order: object, expected: object]>([
  [
    {total: 238, shipping_method: 'internal', shipping_taxes: [{value: 9.99}, {}], coupons: 'IARNA'},
    {tax: 38, shipping: 9.99, other_tax: 0, store_id: 'online', shipping_tier: 'Livrare la domiciliu'},
  ],
  [
    {
      total: 100,
      shipping_method: 'reservation',
      shipping_address: {store_location_id: '42'},
      sgr_taxes: [{value: 0.5}],
      payment_method: {payment_title: 'Card', additional_data: {payment_tax: [{value: 2}]}},
    },
    {tax: 15.97, other_tax: 2.5, store_id: 42, store_name: 'Unirii', payment_type: 'Card'},
  ],
  [
    {total: 100, shipping_method: 'ship_to_store', shipping_address: {store_location_id: 1}},
    {store_id: undefined, store_name: undefined},
  ],
  [
    {total: 100, shipping_method: 'regional_delivery'},
    {shipping_tier: 'Livrare regionala', store_id: 'online'},
  ],
])('purchase of %j', (order, expected) => {
  // Only store 42 is known. The id "42" matches it although it is text, and store 1 of the third
  // row is not found.
  const stores = [{erp_id: 42, name: 'Unirii'} as Store];
  tracking.trackOrderComplete(
    {increment_id: 'V100', items: [], ...order} as unknown as PlacedOrder,
    common,
    stores,
  );
  expect(logPurchase.mock.lastCall?.[0]).toMatchObject({...common, transaction_id: 'V100', ...expected});
});

describe('product events', () => {
  // The listed prices give a discount of 20 and the offer one of 15, so a result shows which of
  // them was used.
  const product = {
    sku: 'A1',
    name: 'Televizor',
    price: 80,
    regular_price: '100.00',
    stock_status: 1,
    offers: [{price: {selling_price: 75, base_price: 90}}],
    info: {
      groups: [
        {
          name: 'General',
          order: 1,
          attributes: [{attribute_code: 'cod_producator_global', label: 'Cod', value: 'QE55', order: 1}],
        },
      ],
    },
  };

  test('count the products of a list from 1', () => {
    tracking.trackViewProductsList([product, {...product, sku: 2}], {source: 'top oferte'}, common);
    const [name, event] = lastEvent();
    expect([name, event.list_name]).toEqual(['view_item_list', 'top oferte']);
    expect(event.items).toMatchObject([
      {item_id: 'A1', price: 80, discount: 20, stock_status: 'in stoc', index: 1},
      {item_id: '2', index: 2},
    ]);
  });

  test('a tap in a resealed list names a resealed product', () => {
    // The product has no resealed mark of its own; the source of the list is enough.
    tracking.trackProductClick(product, {source: 'resealed', index: 3}, common);
    expect(lastEvent()[1].items).toMatchObject([{is_resealed: 'true', index: 3, price: 80, discount: 20}]);
  });

  test('a product page reports the first offer', () => {
    tracking.trackProductView({product, breadcrumbs: [{name: 'TV'}]}, common);
    expect(lastEvent()[1]).toMatchObject({
      value: 75,
      items: [{price: 75, discount: 15, item_category: 'TV', commercial_code: 'QE55'}],
    });
    // Without an offer the value stays undefined, and the listed price of 80 doesn't replace it.
    tracking.trackProductView({product: {...product, offers: []}}, common);
    expect(lastEvent()[1].value).toBeUndefined();
  });

  // The offer gives 90 − 75 = 15 and the listed prices 100 − 80 = 20. The category is the last
  // argument, since the product has no breadcrumbs.
  test.each([
    ['the product page tells the price of the first offer', product, 75, 15],
    ['a list tells its own', {...product, offers: []}, 80, 20],
  ])('a favourite from %s', (_, favourite, price, discount) => {
    tracking.trackProductAddToWishlist('A1', favourite, {index: 1}, common, 'TV');
    expect(lastEvent()[1]).toMatchObject({value: price, items: [{price, discount, item_category: 'TV'}]});
  });

  test('a favourite without a product record sends no analytics event', () => {
    tracking.trackProductAddToWishlist('A1');
    expect(logEvent).not.toHaveBeenCalled();
  });
});

describe('campaign of a link', () => {
  const noCampaign = {medium: '', campaign: '', content: '', term: undefined};
  // The cq keys fill in where utm keys are missing, and a plus reads as a space. The last link is
  // encoded twice: one decoding leaves a%20b%2Fc, and after the next only %20 has become a space.
  test.each([
    ['https://shop.example/?gclid=1&utm_source=ads', {...noCampaign, gclid: '1', source: 'ads'}],
    [
      'https://shop.example/?gclid=1&cq_src=ads&cq_cmp=Black+Friday&cq_term=tv',
      {...noCampaign, gclid: '1', source: 'ads', campaign: 'Black Friday', term: 'tv'},
    ],
    [
      'velmar://promo/x?gclid=1&utm_source=ads&utm_medium=a%2520b%252Fc',
      {...noCampaign, gclid: '1', source: 'ads', medium: 'a b%2Fc'},
    ],
  ])('%s', (url, expected) => {
    tracking.trackDeepLink(url);
    expect(lastEvent()).toEqual(['campaign_details', expected]);
  });

  // Neither a source without gclid nor a gclid without campaign keys is enough. In the last link
  // 100%25 decodes to 100%, where the lone percent sign can't be decoded again.
  test.each([
    '',
    'https://shop.example/telefoane/cpl/',
    'https://shop.example/?utm_source=ads',
    'https://shop.example/?gclid=1&q=tv',
    'https://shop.example/?gclid=1&utm_source=ads&utm_campaign=100%25',
  ])('"%s" carries none', url => {
    jest.spyOn(console, 'warn').mockImplementation(() => undefined);
    tracking.trackDeepLink(url);
    expect(logEvent).not.toHaveBeenCalled();
  });
});
