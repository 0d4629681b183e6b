import type {LayeredNavigationGroup, ListingResponse, ResealedCatalogPage} from '../../src/models/catalogue';
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {KNOWN_PRODUCTS} from '../world/catalogue/showcase';

const app = buildServer();
const shopper = new TestShopper(app);

const list = async (path: string) => {
  const {status, body} = await shopper.get<ListingResponse>(path);
  expect(status).toBe(200);
  return body;
};
const group = ({layeredNavigation}: {layeredNavigation: LayeredNavigationGroup[]}, code: string) =>
  layeredNavigation.find(({attribute_code}) => attribute_code === code)!;

afterAll(() => app.close());

describe('category listings', () => {
  it.each([
    'catalog/category/laptopuri?page=1&size=12',
    '/catalog/category/laptopuri/?&page=1&size=12',
    'catalog/category/laptopuri/?&&page=1&size=12',
    '/catalog/category/laptopuri/',
  ])('answers the form %s', async path => {
    const listing = await list(path);
    expect(listing.category?.subcategories).toHaveLength(3);
    expect(listing.products).toHaveLength(12);
    expect(listing.meta).toMatchObject({page: 1, sort_attribute: 'best_buy', sort_direction: 'desc'});
    expect(listing.breadcrumbs?.at(-1)?.url_key).toBe('laptopuri');
  });

  it('shows every product once over all pages', async () => {
    const {meta} = await list('catalog/category/telefoane-tablete');
    const skus = new Set<string>();
    for (let page = 1; page <= meta.total_pages; page++) {
      (await list(`catalog/category/telefoane-tablete/?&page=${page}&size=12`)).products.forEach(({sku}) =>
        skus.add(sku),
      );
    }
    expect(skus.size).toBe(meta.items);
  });

  it('says beside each price range how many products the range will show', async () => {
    const shelf = 'catalog/category/telefoane';
    const ranges = group(await list(shelf), 'price').filters;
    const shown = await Promise.all(
      ranges.map(async ({value}) => {
        const [least, most] = `${value}`.split('-');
        return (await list(`${shelf}?min_price=${least}&max_price=${most}`)).meta.items;
      }),
    );
    expect(ranges.map(({count}) => count)).toEqual(shown);
  });

  it('narrows by brand, keeps the other brands to choose and marks the chosen ones', async () => {
    const brands = group(await list('catalog/category/telefoane-tablete'), 'brand').filters;
    expect(brands.length).toBeGreaterThan(10);
    const [first, second] = brands;
    const narrowed = await list(
      `catalog/category/telefoane-tablete/?filter=brand:${first.value}_${second.value}&&page=1&size=100`,
    );

    expect(new Set(narrowed.products.map(({brand_name}) => brand_name))).toEqual(
      new Set([first.label, second.label]),
    );
    expect(narrowed.meta.items).toBe(first.count + second.count);
    const after = group(narrowed, 'brand');
    expect(after.is_selected).toBe(true);
    expect(after.filters.filter(({is_selected}) => is_selected).map(({slug}) => slug)).toEqual([
      first.slug,
      second.slug,
    ]);
    expect(after.filters).toHaveLength(brands.length);
  });

  it('holds what every count promises', async () => {
    const whole = await list('catalog/category/electrocasnice-mari');
    for (const {attribute_code, slug, filters} of whole.layeredNavigation) {
      const option = filters[filters.length - 1];
      const [least, most] = option.slug.split('_');
      const query =
        slug === 'price'
          ? `min_price=${least}&max_price=${most}`
          : slug === 'general'
            ? `filter=${option.attributeSlug}:${option.slug}`
            : `filter=${attribute_code}:${option.value}`;
      const narrowed = await list(`catalog/category/electrocasnice-mari/?${query}&page=1&size=12`);
      expect([attribute_code, option.label, narrowed.meta.items]).toEqual([
        attribute_code,
        option.label,
        option.count,
      ]);
    }
  });

  it('keeps a chosen filter on the screen when nothing matches', async () => {
    const listing = await list('catalog/category/telefoane/?filter=brand:apple&max_price=10&page=1&size=12');
    expect(listing.products).toEqual([]);
    expect(listing.meta.total_pages).toBe(1);
    expect(group(listing, 'brand').filters.find(({slug}) => slug === 'apple')).toMatchObject({
      is_selected: true,
      count: 0,
    });
  });

  it.each<[string, (product: ListingResponse['products'][number]) => number]>([
    ['sort=price&dir=asc', ({price}) => price],
    ['sort=price&dir=desc', ({price}) => -price],
    ['sort=reviews_count&dir=desc', ({reviews_count}) => -reviews_count],
    ['sort=best_deal&dir=desc', ({price, regular_price}) => price / regular_price],
  ])('sorts by %s', async (sort, key) => {
    const keys = (await list(`catalog/category/gaming/?${sort}&page=1&size=100`)).products.map(key);
    expect(keys).toEqual([...keys].sort((one, other) => one - other));
  });

  it.each([
    ['catalog/category/nicaieri', 404],
    ['catalog/category/telefoane?page=0', 400],
    ['catalog/category/telefoane?page=x', 400],
    ['catalog/category/telefoane?sort=culoare', 400],
    ['catalog/category/telefoane?min_price=mult', 400],
    ['catalog/category/telefoane?filter=brand', 400],
  ])('refuses %s with %i', async (path, status) => {
    expect(await shopper.get(path)).toMatchObject({status, body: {message: expect.any(String)}});
  });

  it('shows every look of a card on one shelf', async () => {
    app.world.catalogue.isBlackFriday = true;
    const {products} = await list('catalog/category/vitrina');
    expect(products).toMatchObject([
      {stock_status: 1, discount_type: 'percentage', labels: [{priority: 1}, {priority: 5}, {priority: 0}]},
      {discount_type: 'fixed'},
      {msrp_price: expect.any(Number), discount_type: 'regular'},
      {discount_type: 'repositioning', in_special_campaign: 1},
      {stock_status: 0, pickup_is_in_stock: 0, resealed_count: 0},
      {stock_status: 0, pickup_is_in_stock: 1},
      {stock_status: 0, pickup_is_in_stock: 0, resealed_count: 2, lowest_price: expect.any(Number)},
      {stock_status: 3, preorder_release_date: expect.any(String)},
      {variations_info: {size: 3}, price_unit: 'lei/m2', installments_price: expect.any(Number)},
      {type_id: 'zivuzer', reviews_count: 0, labels: [{show_on_listing: 0}]},
    ]);
  });

  it('holds a thousand products on the long shelf, and hides them from search', async () => {
    expect((await list('catalog/category/raftul-lung?page=84&size=12')).meta).toMatchObject({
      items: 1000,
      total_pages: 84,
    });
    const found = await list('v2/catalog/search/UNI1001');
    expect(found.products).toEqual([]);
  });
});

describe('search', () => {
  it('finds the same with and without diacritics, whichever way they are written', async () => {
    const results = await Promise.all(
      ['masina de spalat', 'MAȘINĂ DE SPĂLAT', 'maşină de spălat'].map(term =>
        list(`v2/catalog/search/${encodeURIComponent(term)}?page=1&size=12&force_include_products=true`),
      ),
    );
    expect(results[0].meta.items).toBeGreaterThan(15);
    expect(new Set(results.map(result => JSON.stringify(result))).size).toBe(1);
    expect(group(results[0], 'category_ids').filters[0].label).toBe('Spălare și uscare');
    // The app shows only the terms that hold what was typed, letter for letter.
    const {body} = await shopper.get(`suggest?term=${encodeURIComponent('mașină')}&size=5`);
    expect(body.data.terms[0]).toMatch(/^mașină /);
  });

  it('takes any text as one term', async () => {
    const nothing = await list(`v2/catalog/search/${encodeURIComponent('zz/qq?&#')}?page=1&size=12`);
    expect(nothing).toMatchObject({products: [], breadcrumbs: [], meta: {items: 0, total_pages: 1}});
  });

  it('leads to the gift card and to the resealed catalogue', async () => {
    const gift = (await shopper.get('suggest?term=card%20cadou&size=5')).body.data;
    expect(gift.products[0].id).toBe(KNOWN_PRODUCTS.giftCard);
    expect(gift.terms).toEqual([]);
    expect(gift.pages[0].url).toMatch(/^http.*\/card-cadou\/$/);
    const resealed = (await shopper.get('suggest?term=resigilate&size=5')).body.data;
    expect(resealed.pages[0].url).toMatch(/\/resigilate\/$/);
  });
});

describe('resealed catalogue', () => {
  it('has more than one page, one product without units, and slugs as filter values', async () => {
    const {body} = await shopper.get<ResealedCatalogPage>('catalog/resealed/category?size=100&page=1');
    const {body: rest} = await shopper.get<ResealedCatalogPage>('catalog/resealed/category?size=100&page=2');
    const products = [...body.products, ...rest.products];
    expect(products).toHaveLength(body.meta.items);
    expect(products.filter(({resealed_count}) => resealed_count === 0)).toHaveLength(1);
    expect(group(body, 'brand').filters.every(({slug, value}) => slug === value)).toBe(true);

    const apple = await shopper.get<ResealedCatalogPage>(
      'catalog/resealed/category?filter=brand-3334:apple&size=100&page=1',
    );
    expect(apple.body.products.every(({brand_name}) => brand_name === 'Apple')).toBe(true);
  });

  it('finds units by the store where they stand', async () => {
    const {body} = await shopper.get<ResealedCatalogPage>(
      'catalog/resealed/category?filter=stock_stores_ids:magazin-7&size=100&page=1',
    );
    const placesOf = ({sku}: {sku: string}) =>
      app.world.catalogue.article(sku)!.resealed.map(({stock}) => stock.store_availability_location.id);
    expect(body.products.length).toBeGreaterThan(0);
    expect(body.products.filter(product => !placesOf(product).includes(7))).toEqual([]);
  });
});

describe('comparison', () => {
  it('takes products of one kind and sets others beside a single one', async () => {
    const phone = await shopper.get('catalog/product/compare_status/?product=TEL1001');
    expect(phone.body.product).toMatchObject({
      sku: 'TEL1001',
      small_image: expect.stringContaining('/media/'),
    });
    const refused = await shopper.get('catalog/product/compare_status/?current=TEL1001&product=TVL1001');
    expect(refused).toMatchObject({
      status: 400,
      body: {message: 'Poti compara doar produse din aceeasi categorie'},
    });
    expect((await shopper.get('catalog/product/compare_status/?product=NIMIC')).status).toBe(404);

    const {body} = await shopper.get('catalog/product/compare/?sku=TEL1002&sku=TEL1001');
    expect(body.products.map(({sku}: {sku: string}) => sku)).toEqual(['TEL1002', 'TEL1001']);
    expect((await shopper.get('catalog/product/compare/TEL1001')).body.products).toHaveLength(3);
    expect((await shopper.get('catalog/product/compare/?sku=TEL1001')).status).toBe(400);
  });
});
