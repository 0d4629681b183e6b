import type {Cart} from '../../src/models/cart';
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {KNOWN_PRODUCTS} from '../world/catalogue/showcase';
import {toBani} from '../world/money';
import {PASSWORD} from '../world/people/people';

const LIGHT = 'HUS1002';
const OTHER = 'INC1003';
const WASHER = 'MSR1001';

const app = buildServer();
const add = (shopper: TestShopper, sku: string, quantity = 1, seller_id = 1) =>
  shopper.post('/checkout/cart/item', {sku, quantity, seller_id});
const signIn = async (shopper: TestShopper, email: string, source?: string) => {
  const answer = await shopper.post('/v2/customer-management/customer/login', {
    email,
    password: PASSWORD,
    source,
  });
  shopper.customerToken = answer.body.token;
  return answer;
};
const cartOf = async (shopper: TestShopper): Promise<Cart> =>
  (await shopper.get('/checkout/cart?collect_totals=1')).body.cart;
const quantities = ({cart_items}: Cart) =>
  Object.values(cart_items!).map(({sku, quantity}) => [sku, quantity]);

/** Every amount that the app adds up for itself must give the total. */
function expectSumsToAgree(cart: Cart) {
  const sum = (values: (number | undefined)[]) =>
    values.reduce<number>((total, value) => total + toBani(value), 0);
  const transport = sum(cart.shipping_taxes!.map(({value}) => value));
  const deposit = toBani(cart.sgr_taxes?.total?.total);
  const fee = toBani(cart.payment_method?.additional_data?.payment_tax?.value);
  expect(toBani(cart.total)).toBe(
    toBani(cart.sub_total) + transport + deposit + fee - toBani(cart.discount_value),
  );
  expect(sum(Object.values(cart.totals!))).toBe(toBani(cart.total));
  expect(sum(Object.values(cart.sub_totals!))).toBe(toBani(cart.sub_total));
}

describe('the cart', () => {
  it('follows every change with its totals', async () => {
    const shopper = new TestShopper(app);
    const line = (await add(shopper, WASHER)).body.cart.cart_items[`${WASHER}_1`];
    const [warranty, longer] = line.add_to_cart_available_links.extra_warranty;
    const service = (sku: string) => ({sku, parent_item_id: line.id, seller_id: 1, quantity: 1});
    const address = {
      customer_type: 1,
      first_name: 'Ion',
      last_name: 'Pop',
      telephone: '0722000111',
      country_code: 'RO',
      region: 'Tulcea',
      city: 'Sulina',
      street: 'Str. a II-a 4',
    };
    const steps: [method: 'post' | 'put' | 'delete', path: string, body: object][] = [
      ['post', '/checkout/cart/item', {sku: WASHER, quantity: 1, seller_id: 12}],
      ['post', '/checkout/cart/item', {sku: 'APA1001', quantity: 3, seller_id: 1}],
      ['post', '/checkout/cart/item', service(warranty.sku)],
      ['post', '/checkout/cart/item', service(longer.sku)],
      ['post', '/checkout/cart/coupon', {coupon: 'extra5'}],
      ['post', '/checkout/cart/coupon', {coupon: 'IARNA30'}],
      ['post', '/checkout/cart/address', {...address, address_type: 2, delivery_date: '2030-01-07'}],
      ['post', '/checkout/cart/address', {...address, address_type: 1}],
      ['post', '/checkout/cart/paymentMethod', {payment_code: 'cash_on_delivery', form_data: {}}],
      ['put', '/checkout/cart', {service: {charge_code: 'urcare', seller_id: 1, carrier: 'voluminos'}}],
      ['put', '/checkout/cart/item', {sku: WASHER, seller_id: 1, quantity: 3}],
      ['delete', '/checkout/cart/coupon', {coupon: 'extra5'}],
      ['delete', '/checkout/cart/item', {sku: WASHER, seller_id: 12}],
    ];
    const totals = new Set<number>();
    for (const [method, path, body] of steps) {
      expect(await shopper[method](path, body)).toMatchObject({status: 200});
      const cart = await cartOf(shopper);
      expectSumsToAgree(cart);
      totals.add(cart.total);
    }
    // The billing address alone costs nothing.
    expect(totals.size).toBe(steps.length - 1);
    const {cart_items} = await cartOf(shopper);
    expect(cart_items![`${WASHER}_1`].child_items).toMatchObject([{sku: longer.sku, quantity: 1}]);
  });

  it.each([
    ['an empty cart', [], false],
    ['a cart with other lines', [[OTHER, 1]], true],
    ['a cart with an equal line', [[LIGHT, 2]], true],
  ] as const)('of a guest moves into %s', async (_case, before, changed) => {
    const email = `cos${before.length}${before[0]?.[0] ?? ''}@example.com`;
    const guest = new TestShopper(app);
    const password = PASSWORD;
    await guest.post('/customer-management/customer', {
      email,
      password,
      password_confirm: password,
      first_name: 'A',
      last_name: 'B',
      telephone: '0722000222',
    });
    const earlier = new TestShopper(app);
    await signIn(earlier, email);
    for (const [sku, quantity] of before) {
      await add(earlier, sku, quantity);
    }
    await add(guest, LIGHT);
    const guestToken = guest.cartToken;
    expect((await signIn(guest, email, 'checkout')).status).toBe(changed ? 442 : 200);

    const merged = new Map<string, number>(before);
    merged.set(LIGHT, (merged.get(LIGHT) ?? 0) + 1);
    expect(quantities(await cartOf(guest))).toEqual([...merged]);
    guest.customerToken = undefined;
    guest.cartToken = guestToken;
    expect(quantities(await cartOf(guest))).toEqual([]);
  });

  it('makes a pack of products that are cheaper together', async () => {
    const shopper = new TestShopper(app);
    const [pack] = app.world.catalogue.packs;
    for (const sku of pack.skus) {
      // Whoever adds a product sees its own line first.
      const added = await add(shopper, sku, 1, pack.sellerId);
      expect(added.body.cart.cart_items).toHaveProperty(`${sku}_${pack.sellerId}`);
    }
    const cart = await cartOf(shopper);
    expect(cart).toMatchObject({cart_items: {}, sub_total: pack.price});
    expect(Object.keys(cart.bundle_items!)).toEqual([`${pack.id}_${pack.sellerId}`]);
    expectSumsToAgree(cart);
  });

  it('holds a resealed unit once, also when a guest and a customer had chosen the same', async () => {
    const [{sku}] = app.world.catalogue.product(KNOWN_PRODUCTS.sevenResealed)!.resealed!;
    const [customer, guest] = [new TestShopper(app), new TestShopper(app)];
    await signIn(customer, 'faratelefon@example.com');
    await add(customer, sku);
    await add(guest, sku);
    await signIn(guest, 'faratelefon@example.com');
    expect(quantities(await cartOf(guest))).toEqual([[sku, 1]]);
    expect((await add(guest, sku)).status).toBe(400);
    expect(quantities(await cartOf(guest))).toEqual([[sku, 1]]);
  });

  it('takes the first offer when a shop page names no seller', async () => {
    const {body} = await new TestShopper(app).post('/checkout/cart/item', {
      sku: KNOWN_PRODUCTS.marketplace,
      quantity: 1,
    });
    expect(Object.keys(body.cart.cart_items)).toEqual([`${KNOWN_PRODUCTS.marketplace}_25`]);
  });

  it('charges for transport what the product page has promised', async () => {
    for (const sku of [KNOWN_PRODUCTS.drinks, LIGHT, WASHER]) {
      const shopper = new TestShopper(app);
      const line = (await add(shopper, sku)).body.cart.cart_items[`${sku}_1`];
      const page = await shopper.get(
        `/checkout/product/${sku}/shipping-tax?seller_id=1&selling_price=${line.selling_price}`,
      );
      const cart = await cartOf(shopper);
      expect(cart.shipping_taxes?.[0]?.value ?? 0).toBe(page.body.tax_total);
      expect(cart.has_freeshipping_promo).toBe(page.body.has_freeshipping_promo);
    }
  });

  it.each([
    ['an unknown product', {sku: 'NIMIC', quantity: 1, seller_id: 1}],
    ['a seller without an offer', {sku: LIGHT, quantity: 1, seller_id: 999}],
    ['a quantity below one', {sku: LIGHT, quantity: 0, seller_id: 1}],
    ['a service without its product', {sku: 'GAR12T1', quantity: 1, seller_id: 1, parent_item_id: 5}],
    ['a gift card beside a product', {sku: 'CARDCADOURETAIL', quantity: 1, seller_id: 1, gift_card: 300}],
    ['no body that means anything', {}],
    ['a list without records', [null]],
  ])('refuses %s', async (_case, body) => {
    const shopper = new TestShopper(app);
    await add(shopper, LIGHT);
    const before = await cartOf(shopper);
    expect(await shopper.post('/checkout/cart/item', body)).toMatchObject({
      status: 400,
      body: {message: expect.any(String)},
    });
    expect(await cartOf(shopper)).toEqual(before);
  });
});
