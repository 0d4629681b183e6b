/*
 * Checks that a product's price, stock, reviews and versions agree between its page, the shelves,
 * the wishlist and the smaller product routes. The tests share one server and one shopper, so a
 * change to the world made in one is seen by those after it until a reset. Most go through HTTP;
 * the resealed test also reaches into the world to sign a customer in and to sell a unit.
 */
import type {WishlistPage} from '../../src/models/cart';
import type {ListingResponse} from '../../src/models/catalogue';
import type {CatalogProduct} from '../../src/models/product';
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {KNOWN_PRODUCTS} from '../world/catalogue/showcase';
import {KNOWN_PEOPLE} from '../world/knownPeople';

const app = buildServer();
const shopper = new TestShopper(app);
const open = async (sku: string) => (await shopper.get(`catalog/product/${encodeURIComponent(sku)}`)).body;

afterAll(() => app.close());

describe('a product tells the same everywhere', () => {
  it.each(['vitrina', 'telefoane-tablete', 'electrocasnice-mici'])(
    'on the shelf "%s" and on its page',
    async key => {
      // The size asks for far more than a default page, so that the comparison covers many cards
      // of the shelf.
      const {products} = (await shopper.get<ListingResponse>(`catalog/category/${key}?size=100`)).body;
      for (const card of products) {
        const {product, breadcrumbs, reviews_summary} = await open(card.sku);
        const [offer] = (product as CatalogProduct).offers!;
        // A card and an offer name the same two prices differently: price is selling_price and
        // regular_price is base_price.
        expect(offer.price).toMatchObject({selling_price: card.price, base_price: card.regular_price});
        expect(offer.stock.status).toBe(card.stock_status);
        // The names cross over here: the card's reviews_value equals the page's total, and its
        // reviews_count equals the page's value.
        expect(reviews_summary.items[0].reviews).toEqual({
          total: card.reviews_value,
          value: card.reviews_count,
        });
        expect((await shopper.get(`cms/sellers/${card.price_seller_id}`)).status).toBe(200);
        // The trail ends with the product itself, so the shelf it stands on is the last but one,
        // and that shelf must not be empty.
        expect(breadcrumbs.at(-1).name).toBe(product.name);
        const parent = await shopper.get<ListingResponse>(`catalog/category/${breadcrumbs.at(-2).url_key}`);
        expect(parent.body.products.length).toBeGreaterThan(0);
      }
    },
  );

  it('answers each of its versions', async () => {
    const {product} = await open(KNOWN_PRODUCTS.everything);
    expect(product.configurable_options).toHaveLength(2);
    // A value of the first option carries the sku of a version, which must open as a product of
    // its own with the label in its name.
    for (const {sku, label} of product.configurable_options[0].values) {
      expect((await open(sku)).product).toMatchObject({sku, name: expect.stringContaining(label)});
    }
  });

  it('has a page for a resealed unit, with the price of the unit', async () => {
    const {product} = await open(KNOWN_PRODUCTS.onlyResealed);
    const [unit] = product.resealed;
    const {product: resealed} = await open(unit.sku);
    expect(resealed.sku).toBe(unit.sku);
    expect(resealed.offers[0].price.selling_price).toBe(unit.price.selling_price);
    expect((await shopper.get(`cross-sell/${unit.sku}`)).status).toBe(200);
  });

  it('keeps a resealed unit apart from its product: as a favourite, and once it is sold', async () => {
    const [unit, other] = (await open(KNOWN_PRODUCTS.sevenResealed)).product.resealed;
    // A customer of its own keeps the favourites away from the shared shopper.
    const customer = new TestShopper(app);
    customer.customerToken = app.world.sessions.signIn(KNOWN_PEOPLE.newcomer, {
      client_type: 'app',
      ip: '::1',
    });
    await customer.post('checkout/wishlist/item', {sku: unit.sku});
    const {products} = (await customer.get<WishlistPage>('checkout/wishlist')).body;
    expect(products).toMatchObject([{sku: unit.sku, price: unit.price.selling_price}]);

    // Only the unit is sold. It leaves the product's list, so the second unit moves up to first
    // place, while its own page still answers with stock status 0.
    app.world.catalogue.setSoldOut(unit.sku, true);
    expect((await open(KNOWN_PRODUCTS.sevenResealed)).product.resealed[0]).toEqual(other);
    expect((await open(unit.sku)).product.offers[0].stock.status).toBe(0);
    await customer.delete(`checkout/wishlist/${unit.sku}`);
    expect((await customer.get('checkout/wishlist/all')).body).toEqual({skus: []});
  });

  it('turns sold out on every shelf at once', async () => {
    await app.inject({method: 'POST', url: '/control/sold-out', payload: {sku: 'TVL1003'}});
    expect((await open('TVL1003')).product.offers[0].stock.status).toBe(0);
    const {products} = (await shopper.get<ListingResponse>('catalog/category/televizoare-led?size=100')).body;
    expect(products.find(({sku}) => sku === 'TVL1003')).toMatchObject({
      stock_status: 0,
      pickup_is_in_stock: 0,
    });
    // The server is shared, so the product must be put back on sale; the next line proves that the
    // reset did it.
    await app.inject({method: 'POST', url: '/control/reset'});
    expect((await open('TVL1003')).product.offers[0].stock.status).toBe(1);
  });
});

it('names only the active ones among the asked products', async () => {
  // Four skus are asked for, joined by "_". The unknown one and the one at the end of its life are
  // left out without an error, and the rest keep the order of the request.
  const {body} = await shopper.get(
    `catalog/product?filter=status:1&filter=sku:TEL1001_${KNOWN_PRODUCTS.endOfLife}_NIMIC_${KNOWN_PRODUCTS.topUp}`,
  );
  expect(body.products).toEqual([
    expect.objectContaining({sku: 'TEL1001', type_id: 'simple'}),
    expect.objectContaining({sku: KNOWN_PRODUCTS.topUp, type_id: 'zivuzer'}),
  ]);
});

it('charges the deposit of drinks and nothing for their transport', async () => {
  const {body} = await shopper.get(
    `checkout/product/${KNOWN_PRODUCTS.drinks}/shipping-tax?seller_id=1&selling_price=13.9&get_sgr=1`,
  );
  // The deposit is reported beside the transport tax and not added to it, so tax_total stays 0
  // while sgr_tax is 3 lei.
  expect(body).toEqual({tax_total: 0, has_freeshipping_promo: true, sgr_tax: {value: 3}});
});
