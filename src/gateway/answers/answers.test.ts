import {scriptGateway} from '@/testing/scriptedGateway';

import {failureMessage} from '../failureMessage';
import {orvikAxiosInstance} from '../orvikAxiosInstance';

afterEach(() => jest.restoreAllMocks());

const answer = async (path: string, body: unknown) => {
  scriptGateway({[`GET ${path}`]: body});
  return (await orvikAxiosInstance.get(path)).data;
};

test.each([
  ['a list that is missing', {}, []],
  ['a list that is null', {regions: null}, []],
  ['an empty list sent as a record', {regions: {}}, []],
  ['a list that lost its first entry', {regions: {1: {id: 7, name: 'Iasi', url_key: 'Iasi'}}}, ['Iasi']],
  ['entries that are none', {regions: [null, 'x', {id: 7, name: null, url_key: 'Iasi'}]}, ['']],
])('%s', async (_, body, names) => {
  const {regions} = await answer('cms/regions', body);
  expect(regions.map(({name}: {name: string}) => name)).toEqual(names);
});

test('a member keeps its place within lists, and what the type leaves open stays missing', async () => {
  const tree = [
    {id: 1, url_key: 'tv', subcategories: [null, {id: 2, url_key: 'led', subcategories: {}}]},
    {name: 'x'},
  ];
  expect(await answer('catalog/category/tree', tree)).toEqual([
    {id: 1, url_key: 'tv', name: '', subcategories: [{id: 2, url_key: 'led', name: '', subcategories: []}]},
  ]);
  expect(await answer('v2/catalog/search/tv?page=2', {products: [{sku: 'A1'}]})).toEqual({
    products: [{sku: 'A1', name: '', image: '', type_id: ''}],
    layeredNavigation: [],
  });
});

const price = {selling_price: 10};

test.each<[string, string, object, object]>([
  [
    "an offer without a seller stays, as the shop's own",
    'catalog/product/A1',
    {
      product: {
        sku: 'A1',
        offers: [
          {price, stock: {status: 1}},
          {price, seller: {id: '12'}},
          {price, seller: {name: 'Electro Nord'}},
        ],
      },
    },
    {
      product: {
        offers: [{seller: {id: 1, name: 'Velmar'}}, {seller: {id: 12}}, {seller: {name: 'Electro Nord'}}],
      },
    },
  ],
  [
    'an offer without a stock stays',
    'catalog/product/A1',
    {product: {sku: 'A1', offers: [{price}, {price, stock: {status: '1'}}]}},
    {product: {offers: [{stock: {}}, {stock: {status: 1}}]}},
  ],
  [
    'a listed offer without a stock stays',
    'catalog/category/tv',
    {products: [{sku: 'A1', offers: [{}, {stock: {status: 3}}]}]},
    {products: [{offers: [{stock: {status: 0}}, {stock: {status: 3}}]}]},
  ],
  [
    'a store without a quantity stays',
    'catalog/product/store_availability/A1',
    {product: {stockInfo: [{id: 1}, {id: 2, qty: '3'}]}},
    {product: {stockInfo: [{id: 1}, {id: 2, qty: 3}]}},
  ],
  [
    'filter options without a value stay',
    'catalog/category/tv',
    {layeredNavigation: [{slug: 'price', filters: [{slug: '100_200'}]}]},
    {layeredNavigation: [{slug: 'price', filters: [{slug: '100_200', label: ''}]}]},
  ],
  [
    'breadcrumbs without a key stay',
    'catalog/category/tv',
    {breadcrumbs: [{name: 'TV'}, {name: 'LED', url_key: 'led'}]},
    {breadcrumbs: [{name: 'TV', url_key: ''}, {name: 'LED'}]},
  ],
  [
    "a seller's category without a key stays",
    'catalog/sellers/12/categories',
    {categories: [{name: 'TV', product_count: 3}]},
    {categories: [{name: 'TV', url_key: ''}]},
  ],
  [
    'a summary without reviews stays',
    'review/seller_summaries',
    {items: [{questions: {total: 2}}]},
    {items: [{reviews: {total: 0, value: 0}, questions: {total: 2}}]},
  ],
  [
    'banners without an id stay',
    'v2/cms/banners/7',
    {images: [{file_mobile: '/a.png'}]},
    {images: [{file_mobile: '/a.png'}]},
  ],
  [
    'an invoice without an id stays',
    'oms/invoices',
    {invoices: [{date: '2025-03-07'}]},
    {invoices: [{date: '2025-03-07'}]},
  ],
  [
    "a client's address without an id stays",
    'customer-management/customerByPhone/0722000111',
    {addresses: [{city: 'Iasi'}]},
    {addresses: [{city: 'Iasi'}]},
  ],
  [
    'what is sent back with a trade-in stays as it came',
    'reriduzodevodudo/remote-tradein/get-data',
    {reference_number: 7, devices: [{memory: 64}]},
    {reference_number: 7, devices: [{memory: 64}]},
  ],
])('%s', async (_, path, body, read) => expect(await answer(path, body)).toMatchObject(read));

test('flags and numbers may be written as texts', async () => {
  const returns = {
    data: {
      items: [
        {id: 1, requires_iban: 1, quantity_returned: '0'},
        {id: 2, requires_iban: '0'},
      ],
    },
  };
  expect(await answer('rma/eligible', returns)).toMatchObject({
    data: {items: [{requires_iban: true, quantity_returned: 0}, {requires_iban: false}]},
  });
  const customer = {telephone: 722000111, mfa_sms: true};
  expect(await answer('customer-management/customer', {customer})).toMatchObject({
    customer: {telephone: '722000111', mfa_sms: true},
  });
  const company = {data: {is_valid: '0'}};
  expect(await answer('customer-management/customer/validate-company-vat/7', company)).toMatchObject({
    data: {is_valid: false},
  });
  expect(await answer('customer/reviews', {items: [{status: '0'}]})).toMatchObject({items: [{status: 0}]});
  expect(await answer('review/reviews/eligible_post', {is_eligible: 1})).toEqual({is_eligible: true});
});

test.each([
  ['an HTML page', '<html><body>Revenim</body></html>'],
  ['nothing', ''],
  ['no product', {message: 'Produsul nu mai exista'}],
])('%s in place of a product is a failure', async (_, body) => {
  const error = await answer('catalog/product/A1', body).catch(failure => failure);
  expect(error).toMatchObject({isAxiosError: true, response: {status: 200}});
  expect(failureMessage(error)).toBe(typeof body === 'string' ? undefined : body.message);
});

test('contact subjects without their levels are none, not a failure', async () => {
  const none = {levels: {fields: []}, types: []};
  expect(await answer('crm/subjects', {types: null})).toEqual(none);
  expect(await answer('crm/subjects', {levels: []})).toEqual(none);
});

test('a page of a list is whole without a count of pages, and so are records without their details', async () => {
  const orders = [
    {id: 5, suborders: [{items: {1: {product_sku: 'A1', additional_data: null}}}]},
    {status: 'x'},
  ];
  const page = await answer('oms/orders?page_no=1', {orders, meta: []});
  expect(page.meta).toEqual({current_page: 1, total_pages: 1});
  expect(page.orders).toHaveLength(1);
  expect(page.orders[0].suborders[0].items).toEqual([
    {product_sku: 'A1', product_name: '', additional_data: {}},
  ]);
});
