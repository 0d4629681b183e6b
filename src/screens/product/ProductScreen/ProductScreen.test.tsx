/*
 * Tests the product screen as a whole, from the route's sku to the requests that leave the app.
 * Each test scripts a gateway whose answers are keyed by method and path, opens the screen, waits
 * until it is idle, and then checks the shown texts or the recorded requests. The script has to
 * exist before the screen is rendered, because loading starts with the first render. Answers that
 * are held back let a test act while a request is still pending.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';

import type {CatalogProduct, ServiceRecord} from '@/models/product';
import {navigationRef} from '@/navigation/navigate';
import type {ProductAnswer} from '@/state/product/types';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {ProductScreen} from './ProductScreen';

// Whole screens are rendered here, with several requests and presses per test, so Jest's default
// of five seconds is raised to twenty.
jest.setTimeout(20_000);

// Jest moves mocks above the imports, so the factory has to load its module with `require` instead
// of using an imported name.
jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));
// Its animation would start in the middle of a test.
jest.mock('@/components/SkeletonContent/SkeletonContent', () => ({SkeletonContent: () => null}));

/**
 * Its sku returns in the testID of the service row and in the related items of the cart request.
 */
const warranty: ServiceRecord = {sku: 'GAR1', name: 'Garantie 1 an', url_key: 'garantie', price: 50};

/**
 * A product in stock, with one offer by seller 1 and two variants, TV1 and TV2. `more` replaces
 * whole fields of the product and isn't merged deeply, so a test that changes an offer has to pass
 * the complete list of offers.
 */
const productOf = (sku: string, more: Partial<CatalogProduct> = {}): ProductAnswer => ({
  product: {
    id: 7,
    sku,
    name: `Televizor ${sku}`,
    url_key: 'televizor',
    type_id: 'simple',
    attribute_set_id: 4,
    brand: 'Sunet & Lumina',
    is_eol: 0,
    visibility: 4,
    pickup_is_in_stock: 0,
    offers: [
      {
        seller: {id: 1, name: 'Magazin'},
        price: {selling_price: '1299.00', base_price: 1500, discount_type: 'fixed'},
        stock: {status: 1},
      },
    ],
    configurable_options: [
      {
        label: 'Diagonala',
        attribute_code: 'diagonala',
        values: ['TV1', 'TV2'].map((variant, id) => ({id, sku: variant, label: variant, available: true})),
      },
    ],
    product_links: {extra_warranty: [warranty]},
    info: {
      groups: [
        {
          name: 'General',
          order: 1,
          attributes: [
            {attribute_code: 'greutate_kg_global', label: 'Greutate', value: '12', order: 1},
            {attribute_code: 'televizoare_dimensiune_ecran', label: 'Ecran', value: '55', order: 2},
          ],
        },
      ],
    },
    ...more,
  },
  breadcrumbs: [
    {name: 'TV', url_key: 'tv', level: 1},
    {name: 'Televizor', url_key: 'televizor', level: 2},
  ],
  reviews_summary: {items: []},
});

/**
 * The script is spread last, so a test can replace the default answer for TV1 or TV2 under the
 * same key.
 */
const gatewayWith = (script: Record<string, unknown> = {}) =>
  scriptGateway({
    'GET catalog/product/TV1': productOf('TV1'),
    'GET catalog/product/TV2': productOf('TV2'),
    ...script,
  });

/**
 * Waiting inside `act` applies the state updates of the first requests before a test looks at the
 * screen.
 */
const open = async (productSKU = 'TV1') => {
  renderScreen(ProductScreen, {params: {productSKU}});
  await act(untilIdle);
};

/**
 * The bodies keep the order of the requests, so the length shows how many were sent and an index
 * picks one of them.
 */
const bodiesOf = (gateway: ReturnType<typeof scriptGateway>, name: string) =>
  gateway.requests.filter(request => request.name === name).map(({body}) => body);

afterEach(() => jest.restoreAllMocks());

test('a guest sees what the delivery to the capital takes and costs', async () => {
  const place = 'city=BUCURESTI%20SECTOR%201&region=Bucure%C5%9Fti';
  // Built from the product above: the selling price '1299.00' is sent as 1299, the weight 12 and
  // the screen size 55 come from the attribute groups, and the brand's ampersand is encoded as %26
  // so that it doesn't split the query.
  const tax =
    'GET checkout/product/TV1/shipping-tax?seller_id=1&selling_price=1299&attribute_set_id=4' +
    `&brand=Sunet%20%26%20Lumina&weight=12&televizoare_dimensiune_ecran=55&${place}`;
  gatewayWith({
    [`GET delivery/estimate/TV1?${place}&seller_id=1`]: {
      estimated_delivery: {TV1: {estimated_delivery: '2-3', estimated_delivery_days: '0'}},
    },
    [tax]: {tax_total: 19.99, has_freeshipping_promo: false},
  });
  await open();
  screen.getByText(/2-3 zile lucratoare/);
  screen.getByText(/incepand de la 19.99 lei/);
});

test('nothing is asked about the delivery of what is sold out', async () => {
  // The assertion holds because productOf sets the offers unless `more` removes them.
  const [offer] = productOf('TV1').product.offers!;
  const gateway = gatewayWith({
    'GET catalog/product/TV1': productOf('TV1', {offers: [{...offer, stock: {status: 0}}]}),
  });
  await open();
  screen.getByText('stoc epuizat');
  expect(gateway.names().filter(name => /estimate|shipping-tax/.test(name))).toEqual([]);
});

test('nothing is asked about a category without a key', async () => {
  // The parent is the last entry but one, here 'TV', which has a name to show but no key to ask
  // with.
  const breadcrumbs = [{name: 'TV'}, {name: 'Televizor', url_key: 'televizor'}];
  const gateway = gatewayWith({'GET catalog/product/TV1': {...productOf('TV1'), breadcrumbs}});
  await open();
  screen.getByText('TV');
  expect(gateway.names().filter(name => name.includes('catalog/category'))).toEqual([]);
});

test('a chosen service goes into the cart with the product, once for two presses, and not with another variant', async () => {
  const gateway = gatewayWith();
  await open();
  await press('Product/Services');
  await press('Product/Service/GAR1');
  // Holding the answer keeps the first request pending during the second press. With an immediate
  // answer, the second press could rightly add the product again.
  const answer = gateway.hold('POST checkout/cart/item');
  await press('Product/AddToCart');
  await press('Product/AddToCart');
  await act(() => answer.fail(400, {message: 'Stoc insuficient'}));
  screen.getByText('Stoc insuficient');
  expect(bodiesOf(gateway, 'POST checkout/cart/item')).toEqual([
    {sku: 'TV1', quantity: 1, seller_id: 1, related_items: [{sku: 'GAR1', seller_id: 1, quantity: 1}]},
  ]);

  // The variant's page has a new key and so starts without the chosen GAR1. The second body
  // therefore has no related items.
  await press('Product/Variant/TV2');
  await press('Product/AddToCart');
  expect(bodiesOf(gateway, 'POST checkout/cart/item')[1]).toEqual({sku: 'TV2', quantity: 1, seller_id: 1});
});

test('with a selected voucher the product is only added once the voucher is complete', async () => {
  const gateway = gatewayWith({
    'GET catalog/product/TV1': productOf('TV1', {
      product_links: {buyback: [{sku: 'AFM', name: 'Cupon', url_key: 'rabla-afm'}]},
    }),
  });
  await open();
  await press('Product/Voucher');
  await press('Product/AddToCart');
  // The incomplete form stops the request itself, and not just its success.
  expect(bodiesOf(gateway, 'POST checkout/cart/item')).toEqual([]);
  expect(screen.getAllByText('Acest camp este obligatoriu').length).toBeGreaterThan(0);

  fireEvent.changeText(screen.getByTestId('codeField'), 'RO40ABCDEFGH1234');
  fireEvent.changeText(screen.getByTestId('phoneField'), '0722123456');
  await press('Product/AddToCart');
  const afm = {voucher_code: 'RO40ABCDEFGH1234', telephone: '0722123456'};
  expect(bodiesOf(gateway, 'POST checkout/cart/item')[0]).toMatchObject({
    related_items: [{sku: 'AFM', seller_id: 1, quantity: 1, additional_data: {afm}}],
  });
});

test('a late answer for the previous variant changes nothing on the next one’s page', async () => {
  const gateway = gatewayWith();
  const member = {sku: 'A', name: 'Suport', price: 1, regular_price: 2};
  // Held before the screen opens, so the packs of TV1 are still awaited when TV2 is chosen.
  const packs = gateway.hold('GET v1/bundles/TV1');
  await open();
  await press('Product/Variant/TV2');
  // The answer holds a pack that could be shown, so the missing title proves that it wasn't
  // applied to TV2.
  await act(() => packs.answer({data: {product: member, bundles: [{price: 1, products: [member]}]}}));
  screen.getByText('Cod produs: TV2');
  expect(screen.queryByText(/Cumpara impreuna/)).toBeNull();
});

test('a product that does not exist leads on; one that could not be loaded is asked for again', async () => {
  const gateway = gatewayWith();
  gateway.fail('GET catalog/product/TV1', 404);
  await open();
  screen.getByText('Ne pare rau, produsul nu a fost gasit');
  screen.getByTestId('Product/Leave');

  // Scripted before the navigation, because the new sku starts loading as soon as its page mounts.
  gateway.fail('GET catalog/product/TV2', 500);
  await act(() => navigationRef.navigate('ProductScreen', {productSKU: 'TV2'}));
  await act(untilIdle);
  expect(screen.queryByText('Ne pare rau, produsul nu a fost gasit')).toBeNull();
  // Replaces the failure before the retry is pressed, so the second attempt succeeds.
  gateway.answer('GET catalog/product/TV2', productOf('TV2'));
  await press('LoadFailure/Retry');
  screen.getByTestId('Product/AddToCart');
});
