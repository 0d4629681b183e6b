/*
 * Drives the cart through requests to one server that all tests here share, then checks the
 * answers or reads the cart again. A TestShopper carries a guest's cart token and, after signIn, a
 * customer's token, so new shoppers have separate carts until they sign in to the same account.
 * Prices, vouchers and notices belong to the server's world and not to a cart, so a test that
 * changes them can affect the ones after it. Expected amounts are mostly taken from the catalogue
 * or from another answer, not written out.
 */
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
/**
 * Puts the token on the shopper, so that later requests are made as the customer. The answer is
 * returned because its status tells whether signing in has changed the cart.
 */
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
/**
 * Pairs of sku and quantity in the order of cart_items. Products that have gone into a pack are
 * listed in bundle_items and do not appear here.
 */
const quantities = ({cart_items}: Cart) =>
  Object.values(cart_items!).map(({sku, quantity}) => [sku, quantity]);

/** Every amount that the app adds up for itself must give the total. */
function expectSumsToAgree(cart: Cart) {
  // Adds in bani and not in lei: sums of decimal fractions, such as 0.1 + 0.2, miss the exact
  // result by a rounding error, and toBe allows none.
  const sum = (values: (number | undefined)[]) =>
    values.reduce<number>((total, value) => total + toBani(value), 0);
  const transport = sum(cart.shipping_taxes!.map(({value}) => value));
  const deposit = toBani(cart.sgr_taxes?.total?.total);
  const fee = toBani(cart.payment_method?.additional_data?.payment_tax?.[0].value);
  // With goods for 100 lei, transport 15, deposit 0.50, a payment fee of 5 and a discount of 20,
  // the total must be 100.50, compared as 10050 bani.
  expect(toBani(cart.total)).toBe(
    toBani(cart.sub_total) + transport + deposit + fee - toBani(cart.discount_value),
  );
  // The cart also sends both amounts split into parts. The parts must add up exactly, so a
  // discount or tax that is divided among them may not lose a ban.
  expect(sum(Object.values(cart.totals!))).toBe(toBani(cart.total));
  expect(sum(Object.values(cart.sub_totals!))).toBe(toBani(cart.sub_total));
}

describe('the cart', () => {
  it('follows every change with its totals', async () => {
    const shopper = new TestShopper(app);
    const line = (await add(shopper, WASHER)).body.cart.cart_items[`${WASHER}_1`];
    // Two warranties for the same washer. The steps below add one after the other, and the second
    // has to take the place of the first.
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
    // The order matters: the services need the washer's line, and the last three steps change or
    // remove what earlier ones have put in. The washer is in the cart from two sellers, which
    // makes two lines.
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
      [
        'put',
        '/checkout/cart',
        {service: {charge_code: 'urcare', seller_id: 1, carrier: 'curier voluminos'}},
      ],
      ['put', '/checkout/cart/item', {sku: WASHER, seller_id: 1, quantity: 3}],
      ['delete', '/checkout/cart/coupon', {coupon: 'extra5'}],
      ['delete', '/checkout/cart/item', {sku: WASHER, seller_id: 12}],
    ];
    // A set keeps equal totals once. Of the 13 steps 12 must bring a total not seen before, so a
    // step without effect, or one that leads back to an earlier amount, makes the set too small.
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
    // The first warranty is gone, and the longer one still counts 1 although the washer's quantity
    // has been raised to 3: more pieces do not bring more services by themselves.
    expect(cart_items![`${WASHER}_1`].child_items).toMatchObject([{sku: longer.sku, quantity: 1}]);
  });

  // Signing in at checkout answers 442 when the customer's cart already held something, because
  // the guest then sees a cart other than the one just left. With an empty cart before, the answer
  // is 200.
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
    // A second session of the same customer fills the account's cart before the guest signs in.
    const earlier = new TestShopper(app);
    await signIn(earlier, email);
    for (const [sku, quantity] of before) {
      await add(earlier, sku, quantity);
    }
    await add(guest, LIGHT);
    // Kept for the end of the test, where the shopper becomes the same guest again.
    const guestToken = guest.cartToken;
    expect((await signIn(guest, email, 'checkout')).status).toBe(changed ? 442 : 200);

    // A Map keeps the place of a key that is set again, so the customer's lines come first. OTHER
    // 1 gives OTHER 1 and LIGHT 1, while LIGHT 2 gives a single line of LIGHT 3.
    const merged = new Map<string, number>(before);
    merged.set(LIGHT, (merged.get(LIGHT) ?? 0) + 1);
    expect(quantities(await cartOf(guest))).toEqual([...merged]);
    // Back to the guest's old token without a customer: that cart must now be empty, which shows
    // that its lines were moved and not copied.
    guest.customerToken = undefined;
    guest.cartToken = guestToken;
    expect(quantities(await cartOf(guest))).toEqual([]);
  });

  it('makes a pack of products that are cheaper together, each piece with its own services', async () => {
    const shopper = new TestShopper(app);
    const [{id, sellerId, price, skus}] = app.world.catalogue.packs;
    const [main, partner] = skus;
    const {body} = await add(shopper, main, 2, sellerId);
    const line = body.cart.cart_items[`${main}_${sellerId}`];
    const [{sku: warranty}] = line.add_to_cart_available_links.extra_warranty;
    const insure = (parent_item_id: number) =>
      shopper.post('/checkout/cart/item', {sku: warranty, parent_item_id, seller_id: sellerId, quantity: 1});
    // Insured twice for two pieces. The repeated request raises the quantity of the same service
    // to 2, so there is one service for each piece to share out later.
    await insure(line.id);
    await insure(line.id);

    // The partner completes a pack, which takes one of the two main products with it. Line and
    // pack are left with one piece each, and the two warranties are divided between them.
    const {cart}: {cart: Cart} = (await add(shopper, partner, 1, sellerId)).body;
    const [left] = Object.values(cart.cart_items!);
    const pack = cart.bundle_items![`${id}_${sellerId}`];
    const [piece] = pack.products;
    expect(pack.selling_price).toBe(price);
    expect([left, piece]).toMatchObject([
      {sku: main, quantity: 1, child_items: [{quantity: 1}]},
      {sku: main, quantity: 1, child_items: [{quantity: 1}]},
    ]);
    expectSumsToAgree(cart);

    // The same sku and seller now occur in the line and in the pack, so parent_item_id has to tell
    // from which piece the warranty goes.
    await shopper.delete('/checkout/cart/item', {
      sku: warranty,
      parent_item_id: piece.id,
      seller_id: sellerId,
    });
    const after = await cartOf(shopper);
    expect(after.cart_items![`${main}_${sellerId}`].child_items).toHaveLength(1);
    expect(after.bundle_items![`${id}_${sellerId}`].products[0].child_items).toEqual([]);
    // The piece outside the pack still has its warranty, so a second one for it is more than one
    // for each piece and is refused.
    expect((await insure(left.id)).status).toBe(400);
  });

  it('counts a second pack with the first, and its services too', async () => {
    const shopper = new TestShopper(app);
    const [{id, sellerId, skus}] = app.world.catalogue.packs;
    // Read from the catalogue, because the service is sent together with the product, before there
    // is a cart line that could offer it.
    const warranty = app.world.catalogue.product(skus[0])!.product_links as {extra_warranty: {sku: string}[]};
    // Each round adds both products and so completes a pack. The second round must raise the first
    // pack to quantity 2, with its warranty, and not put another pack beside it.
    for (let count = 0; count < 2; count++) {
      const related_items = [{sku: warranty.extra_warranty[0].sku, seller_id: sellerId, quantity: 1}];
      await shopper.post('/checkout/cart/item', {
        sku: skus[0],
        quantity: 1,
        seller_id: sellerId,
        related_items,
      });
      await add(shopper, skus[1], 1, sellerId);
    }
    const packs = async () => Object.values((await cartOf(shopper)).bundle_items!);
    expect(await packs()).toMatchObject([{quantity: 2, products: [{child_items: [{quantity: 2}]}, {}]}]);
    // Halving the pack must take its services along: two warranties for a single piece would break
    // the limit of one for each.
    await shopper.patch('/checkout/cart/bundle', {bundle_id: id, seller_id: sellerId, quantity: 1});
    expect(await packs()).toMatchObject([{quantity: 1, products: [{child_items: [{quantity: 1}]}, {}]}]);
  });

  it('has a product in the cart or saved for later, never in both', async () => {
    const shopper = new TestShopper(app);
    const saved = async () =>
      (await shopper.get('/checkout/cart/saved_item')).body.data.items.map(({sku}: {sku: string}) => sku);
    const {body} = await add(shopper, LIGHT);
    const item = {seller_id: 1, item_id: body.cart.cart_items[`${LIGHT}_1`].id};
    await shopper.patch('/checkout/cart/item/save', item);
    expect([quantities(await cartOf(shopper)), await saved()]).toEqual([[], [LIGHT]]);
    // Adding a saved product to the cart again takes it off the saved list.
    await add(shopper, LIGHT);
    expect([quantities(await cartOf(shopper)), await saved()]).toEqual([[[LIGHT, 1]], []]);

    await add(shopper, OTHER);
    const {id} = (await cartOf(shopper)).cart_items![`${OTHER}_1`];
    await shopper.patch('/checkout/cart/item/save', {seller_id: 1, item_id: id});
    // OTHER is only on the saved list by now, yet deleting it by sku and seller must remove it
    // from there as well and leave the cart's line alone.
    await shopper.delete('/checkout/cart/item', {sku: OTHER, seller_id: 1});
    expect([quantities(await cartOf(shopper)), await saved()]).toEqual([[[LIGHT, 1]], []]);
  });

  it('deletes one of two top-ups', async () => {
    const shopper = new TestShopper(app);
    const {topUp: sku} = KNOWN_PRODUCTS;
    const options = app.world.catalogue.article(sku)!.rechargeOptions!;
    // Both top-ups have the same sku and seller and differ in the chosen option, so they must stay
    // two lines of one piece and not be added up.
    for (const {guid} of options.slice(0, 2)) {
      const zivuzer = {option_guid_DIRECT_RECHARGE: guid, phone_number: '0722 000 111'};
      await shopper.post('/checkout/cart/item', {sku, quantity: 1, seller_id: 1, additional_data: {zivuzer}});
    }
    expect(quantities(await cartOf(shopper))).toHaveLength(2);
    await shopper.delete('/checkout/cart/item', {sku, seller_id: 1});
    const cart = await cartOf(shopper);
    // Deleting by sku and seller fits both lines but may take only one. What remains must cost as
    // much as the first option.
    expect(cart.total).toBe(options[0].selling_price);
    expect(cart.shipping_method).toBe('internal');
  });

  it('takes a voucher once, however it is typed, and from a gift card what it has paid', async () => {
    const {vouchers} = app.world;
    const [customer, guest] = [new TestShopper(app), new TestShopper(app)];
    await signIn(customer, 'nou@example.com');
    await customer.post('/checkout/cart/coupon', {coupon: 'extra5'});
    await add(guest, LIGHT);
    // The guest types in capitals the voucher that the customer's cart already holds in small
    // letters, and adds two gift cards.
    for (const coupon of ['EXTRA5', 'CADOU100', 'CADOU250']) {
      await guest.post('/checkout/cart/coupon', {coupon});
    }
    await signIn(guest, 'nou@example.com');
    // After the merge the shared voucher counts once, in the customer's spelling and place, and
    // the guest's cards follow it.
    expect((await cartOf(guest)).coupons).toBe('extra5,CADOU100,CADOU250');

    // Somebody else empties the first card.
    vouchers.use(vouchers.find('CADOU100', undefined)!, 100);
    // Removing a voucher needs the text as it stands in the cart, here the customer's small
    // letters.
    await guest.delete('/checkout/cart/coupon', {coupon: 'extra5'});
    const address = {
      customer_type: 1,
      first_name: 'Ion',
      last_name: 'Pop',
      telephone: '0722000111',
      country_code: 'RO',
      region: 'Iași',
      city: 'Iasi',
      street: 'Str. Lungă 4',
    };
    await guest.post('/checkout/cart/address', {...address, address_type: 2});
    await guest.post('/checkout/cart/address', {...address, address_type: 1});
    await guest.post('/checkout/cart/paymentMethod', {payment_code: 'cash_on_delivery', form_data: {}});
    const {coupons, discount_value, sub_total} = await cartOf(guest);
    // The emptied card has dropped out by itself, and the other one pays for the goods alone: the
    // discount stops at sub_total, although the card holds more and transport is still to be paid.
    expect([coupons, discount_value]).toEqual(['CADOU250', sub_total]);
    expect((await guest.post('/v2/checkout/order', {})).status).toBe(200);
    // The order takes from the card only what it has paid, so 250 less sub_total is left. That
    // subtraction is done in lei with decimals, hence toBeCloseTo.
    expect(vouchers.find('CADOU250', undefined)!.discount_value).toBeCloseTo(250 - sub_total);
  });

  it('asks what the page and the shelf ask, and brings a pre-order when the page says so', async () => {
    const {secondSeller, preorder, perSquareMetre} = KNOWN_PRODUCTS;
    const {product} = (await new TestShopper(app).get(`/catalog/product/${secondSeller}`)).body;
    const sellerId = product.offers[product.mainOffer].seller.id;
    const shopper = new TestShopper(app);
    const {cart_items} = (await add(shopper, secondSeller, 1, sellerId)).body.cart;
    const card = app.world.catalogue.listItem(secondSeller)!;
    // The cart line must repeat the price of the product page and the regular price and
    // breadcrumbs of the list card, which come from different views of the catalogue.
    expect(cart_items[`${secondSeller}_${sellerId}`]).toMatchObject({
      selling_price: product.offers[0].price.selling_price,
      base_price: card.regular_price,
      breadcrumbs: card.breadcrumbs,
    });
    expect(card.price).toBe(product.offers[0].price.selling_price);

    const [tiles] = app.world.catalogue.product(perSquareMetre)!.offers!;
    const {cart} = (await add(shopper, perSquareMetre)).body;
    // One piece of this product in the cart is a whole package, so the line costs the package
    // price.
    expect(cart.cart_items[`${perSquareMetre}_1`].total).toBe(tiles.price.package_selling_price);

    const {items_order} = (await add(shopper, preorder)).body.cart as Cart;
    const days = items_order!.find(({sku}) => sku === preorder)!.estimated_delivery!;
    const page = await shopper.get(`/delivery/estimate/${preorder}?seller_id=1`);
    // The names shift between the two answers: the cart's estimated_delivery_days is the page's
    // estimated_delivery, and the cart's number is the page's estimated_delivery_days, sent there
    // as text.
    expect(page.body.estimated_delivery[preorder]).toEqual({
      estimated_delivery: days.estimated_delivery_days,
      estimated_delivery_days: String(days.estimated_delivery_days_number),
    });
    // There are 86,400,000 milliseconds in a day, so the days counted from now must reach past the
    // release date.
    const release = Date.parse(app.world.catalogue.product(preorder)!.preorder_release_date!);
    expect(Date.now() + days.estimated_delivery_days_number! * 86_400_000).toBeGreaterThan(release);
  });

  it('shows what the controls bring about', async () => {
    // Controls are sent without a shopper, because they change the server's world for everybody
    // and not one cart.
    const control = (name: string, payload: object) =>
      app.inject({method: 'POST', url: `/control/${name}`, payload});
    const shopper = new TestShopper(app);
    const line = (await add(shopper, WASHER)).body.cart.cart_items[`${WASHER}_1`];
    const [{sku: warranty}] = line.add_to_cart_available_links.extra_warranty;
    await shopper.post('/checkout/cart/item', {
      sku: warranty,
      parent_item_id: line.id,
      seller_id: 1,
      quantity: 1,
    });
    // The notices go to three places and carry different letters and levels, so one that lands in
    // the wrong place is noticed.
    await control('cart-notice', {place: 'cart', level: 4, message: 'A'});
    await control('cart-notice', {place: 'line', level: 2, message: 'B', sku: WASHER});
    await control('cart-notice', {place: 'service', level: 3, message: 'C'});
    await control('price', {sku: WASHER, price: 1000.5});
    expect(await cartOf(shopper)).toMatchObject({
      messages: [{message: 'A', level: 4}],
      cart_items: {
        [`${WASHER}_1`]: {
          selling_price: 1000.5,
          messages: [{message: 'B', level: 2}],
          child_items: [{messages: [{message: 'C', level: 3}]}],
        },
      },
    });
    // Takes away the notice of the cart alone; B has to stay on the line and follow the sold-out
    // message there.
    await control('cart-notice', {on: false, place: 'cart'});
    await control('sold-out', {sku: WASHER});
    expect(await cartOf(shopper)).toMatchObject({
      messages: [],
      cart_items: {[`${WASHER}_1`]: {disabled: true, messages: [{level: 3}, {message: 'B'}]}},
    });
    // Has to stay at the end: the server is shared, and the changed price and missing stock would
    // otherwise reach the tests that follow. The line itself survives and shows its first price
    // again.
    await control('reset', {});
    const after = (await cartOf(shopper)).cart_items![`${WASHER}_1`];
    expect(after).toMatchObject({disabled: false, messages: [], selling_price: line.selling_price});
  });

  // A resealed unit exists once. Adding up the two carts would give 2, so the merge has to stop at
  // 1, and adding it again is refused without changing the line.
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
    // The key of a line is sku and seller, so the suffix 25 shows which seller was chosen for the
    // request that named none.
    expect(Object.keys(body.cart.cart_items)).toEqual([`${KNOWN_PRODUCTS.marketplace}_25`]);
  });

  it('charges for transport what the product page has promised', async () => {
    // A new shopper for each product keeps the others out of the cart, since the page's estimate
    // is for this product alone. A cart without a transport entry counts as 0.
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

  // Some bodies are right up to their last part: GAR12T2 comes before an unknown service, and a
  // list starts with a valid product. Nothing of them may stay in the cart. The donations lie just
  // outside the range of 10 to 50,000, one of them sent as text.
  it.each([
    ['an unknown product', {sku: 'NIMIC', quantity: 1, seller_id: 1}],
    ['a seller without an offer', {sku: LIGHT, quantity: 1, seller_id: 999}],
    ['a quantity below one', {sku: LIGHT, quantity: 0, seller_id: 1}],
    ['a part of a product', {sku: LIGHT, quantity: 1.5, seller_id: 1}],
    [
      'a product with a service that it does not have',
      {sku: WASHER, quantity: 1, seller_id: 1, related_items: [{sku: 'GAR12T2'}, {sku: 'NIMIC'}]},
    ],
    [
      'a list with one wrong entry',
      [
        {sku: OTHER, quantity: 1, seller_id: 1},
        {sku: 'NIMIC', quantity: 1},
      ],
    ],
    ['a donation below 10 lei', {sku: 'DONATIEFUNDATIE', quantity: 1, seller_id: 1, donation: 9}],
    ['a donation above 50,000 lei', {sku: 'DONATIEFUNDATIE', quantity: 1, seller_id: 1, donation: '50001'}],
    ['a service without its product', {sku: 'GAR12T1', quantity: 1, seller_id: 1, parent_item_id: 5}],
    ['a gift card beside a product', {sku: 'CARDCADOURETAIL', quantity: 1, seller_id: 1, gift_card: 300}],
    ['no body that means anything', {}],
    ['a list without records', [null]],
  ])('refuses %s', async (_case, body) => {
    // The cart starts with a product, so that the gift card has something beside it and a refusal
    // that empties or alters the cart would show in the comparison.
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
