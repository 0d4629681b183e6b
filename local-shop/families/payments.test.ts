/*
 * Runs checkout, orders and card payments through the HTTP routes of one server inside the test
 * process. The small helpers each send one step of a checkout, and `guestWith` chains them into a
 * cart that is ready to order, which a test then changes or pays. Server and world are shared by
 * the tests, so orders, mails, stock and saved cards stay behind; the tests keep apart mostly by
 * using different e-mail addresses. Results are read both from the answers and directly from the
 * world.
 */
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {KNOWN_PRODUCTS} from '../world/catalogue/showcase';
import {KNOWN_PEOPLE} from '../world/knownPeople';
import {PASSWORD} from '../world/people/people';

const app = buildServer();
const {world} = app;
// Switched on once and left on for the whole run; the card tests below pay with `adyen_cc`.
beforeAll(() => app.inject({method: 'POST', url: '/control/flag', payload: {name: 'useAdyen'}}));

const LIGHT = 'HUS1002';
const WASHER = 'MSR1001';
const person = {
  customer_type: 1,
  first_name: 'Ion',
  last_name: 'Pop',
  telephone: '0722000111',
  country_code: 'RO',
  region: 'Cluj',
  city: 'Cluj-Napoca',
  street: 'Str. Memorandumului 4',
};
/**
 * Differs from `person` only in the customer type and the two company fields, so a refusal can be
 * put down to those.
 */
const company = {...person, customer_type: 2, company: 'Atelier SRL', company_fiscal_code: '12345674'};
const CASH = 'cash_on_delivery';
const CARD = 'adyen_cc';

/**
 * `more` is spread last, so it can replace the defaults as well as add fields.
 */
const add = (shopper: TestShopper, sku: string, more: object = {}) =>
  shopper.post('/checkout/cart/item', {sku, quantity: 1, seller_id: 1, ...more});
const deliver = (shopper: TestShopper, more: object = {}) =>
  shopper.post('/checkout/cart/address', {...person, address_type: 2, ...more});
/**
 * Type 2 is the delivery address, as in `deliver`, but a store's id stands in place of a street
 * and city.
 */
const reserve = (shopper: TestShopper, store_location_id: number) =>
  shopper.post('/checkout/cart/address', {address_type: 2, store_location_id, customer_type: 1});
/**
 * Here `address_type` comes last, so it holds whatever address is passed in.
 */
const bill = (shopper: TestShopper, address: object = person) =>
  shopper.post('/checkout/cart/address', {...address, address_type: 1});
const choose = (shopper: TestShopper, payment_code: string) =>
  shopper.post('/checkout/cart/paymentMethod', {payment_code, form_data: {}});
const order = (shopper: TestShopper, body: object = {}) => shopper.post('/v2/checkout/order', body);
const cartOf = async (shopper: TestShopper) =>
  (await shopper.get('/checkout/cart?collect_totals=1')).body.cart;

async function signIn(email: string, password = PASSWORD): Promise<TestShopper> {
  const shopper = new TestShopper(app);
  const {body} = await shopper.post('/v2/customer-management/customer/login', {email, password});
  shopper.customerToken = body.token;
  return shopper;
}

/** A guest with all that an order needs. */
async function guestWith(email: string, sku = LIGHT, payment = CASH): Promise<TestShopper> {
  // The payment method comes last because its route checks the choice against the cart as it
  // stands at that moment.
  const guest = new TestShopper(app);
  await add(guest, sku);
  await guest.post('/customer-management/customer/check-account', {email, source: 'checkout'});
  await deliver(guest);
  await bill(guest);
  await choose(guest, payment);
  return guest;
}

describe('whose order it is', () => {
  // One consultant serves three clients in a row with the same shopper. The second leaves an
  // e-mail in the cart without ordering, and the third has none, so a leftover address would show
  // up in the last order.
  it('never follows the e-mail of the client before', async () => {
    const consultant = await signIn('consultant@example.com');
    const sellTo = async (telephone: string) => {
      const look = await consultant.get(
        `/customer-management/customerByPhone/${telephone}?sales_consultant_id=501`,
      );
      const {id, email} = look.body.customer;
      // The `email` key is left out altogether for a client who has none. The cart must then show
      // an empty e-mail, even though the previous client's was set on it.
      const {cart} = (await consultant.put('/checkout/cart', {telephone, ...(email && {email})})).body;
      expect(cart.email).toBe(email ?? '');
      await add(consultant, LIGHT);
      await deliver(consultant);
      await bill(consultant);
      await choose(consultant, CASH);
      // Sends both the telephone and the id; the route looks for the account by id first.
      const answer = await consultant.post('/v2/checkout/order?sales_consultant_id=501', {
        customer_account_telephone: telephone,
        customer_id: id,
        ...(email && {email}),
      });
      expect(answer.status).toBe(200);
      return answer.body.order;
    };
    const withEmail = await sellTo('0722123456');
    // Somebody who left without ordering.
    await consultant.put('/checkout/cart', {telephone: '0723000001', email: 'nou@example.com'});
    const without = await sellTo('0723000007');
    expect([withEmail.email, without.email]).toEqual(['ana@example.com', '']);
    // The e-mail shown on an order does not prove who owns it, so the stored customer is checked
    // as well.
    expect(world.orders.find(withEmail.increment_id)?.customerId).toBe(KNOWN_PEOPLE.regular);
    expect(world.orders.find(without.increment_id)?.customerId).toBe(KNOWN_PEOPLE.withoutEmail);
  });

  it('is an account of its own for a guest, which the mailed link opens', async () => {
    const email = 'oaspete@example.com';
    const {body} = await order(await guestWith(email));
    const registration = {
      ...person,
      email,
      password: PASSWORD,
      password_confirm: PASSWORD,
    };
    // A fresh shopper without a token. Registering with the guest's address must fail, which shows
    // that the order has already created the account.
    const visitor = new TestShopper(app);
    expect(await visitor.post('/customer-management/customer', registration)).toMatchObject({
      status: 400,
      body: {message: expect.stringContaining('Există deja')},
    });
    // Ordering has to come first, as it sends this mail. The token is the last part of the link's
    // path.
    const {link} = world.mailbox.sent.find(({to}) => to === email)!;
    const password = {new_password: 'Alta123!', new_password_confirmation: 'Alta123!'};
    const token = link.split('/').pop();
    await visitor.post(`/customer-management/customer/resetPassword/${token}`, password);
    // Signing in with the new password proves that the reset worked. `toMatchObject` also compares
    // the length of the list, so the account must hold exactly this one order.
    const {orders} = (await (await signIn(email, 'Alta123!')).get('/oms/orders?page_no=1')).body;
    expect(orders).toMatchObject([{increment_id: body.order.increment_id}]);
  });
});

describe('an order is refused', () => {
  // Each row has a name, a piece of the expected message and a change that spoils an otherwise
  // complete cart. The piece of the message makes sure that the refusal has the intended cause.
  it.each<[string, string, (guest: TestShopper) => Promise<unknown>]>([
    ['when a company would pay cash', 'numerar', guest => bill(guest, company)],
    [
      'when the store has none of the goods',
      'alt magazin',
      async guest => {
        await reserve(guest, 107);
        await choose(guest, 'pay_in_store_reservation');
      },
    ],
    [
      'when a company uses a fund voucher inside a pack',
      'AFM',
      async guest => {
        // Every product of the pack is added one by one; the cart is then expected to show them as
        // a bundle.
        const pack = world.catalogue.packs.find(({skus}) => skus[0] === WASHER)!;
        for (const sku of pack.skus) {
          await add(guest, sku);
        }
        const [drawn] = Object.values<any>((await cartOf(guest)).bundle_items);
        const washer = drawn.products.find(({sku}: {sku: string}) => sku === WASHER);
        const [{sku}] = washer.add_to_cart_available_links.buyback;
        // `parent_item_id` hangs the voucher on the washer inside the pack instead of adding it as
        // a separate line.
        await add(guest, sku, {
          parent_item_id: washer.id,
          additional_data: {
            afm: {voucher_code: 'RO40123456789012', telephone: '0722000111', waste_type: '2'},
          },
        });
        await choose(guest, 'payu_wire');
        // Proves that the voucher really sits below a product of the pack before the order is
        // tried. Without this check the case could pass without testing the nested position.
        expect((await cartOf(guest)).bundle_items[`${pack.id}_1`].products).toContainEqual(
          expect.objectContaining({child_items: [expect.objectContaining({sku: 'BYBRABLAAFM'})]}),
        );
        // The buyer becomes a company only now, with the voucher already in the cart.
        await bill(guest, company);
      },
    ],
  ])('%s', async (_case, reason, change) => {
    const guest = await guestWith('refuzat@example.com');
    await change(guest);
    // Taken after the change and before the order, so the comparison at the end shows that a
    // refused order leaves the cart as it was.
    const before = await cartOf(guest);
    expect(await order(guest)).toMatchObject({
      status: 400,
      body: {message: expect.stringContaining(reason)},
    });
    expect(await cartOf(guest)).toEqual(before);
  });
});

it('sells the only unit on display once, and again after the order was cancelled', async () => {
  const sku = KNOWN_PRODUCTS.onDisplay;
  // Spread into an array of its own, so that later changes to the stock cannot alter the values to
  // compare with.
  const shelf = [...world.catalogue.storeStock(sku)];
  const reserveUnit = async (email: string) => {
    const shopper = await signIn(email);
    await add(shopper, sku);
    await reserve(shopper, 101);
    await bill(shopper);
    await choose(shopper, 'pay_in_store_reservation');
    return shopper;
  };
  const agreed = {reserve_last_product_on_shelf_user_agreement: true};
  // Both carts hold the unit before either is ordered; holding it in a cart reserves nothing.
  const [first, second] = [
    await reserveUnit('nou@example.com'),
    await reserveUnit('neconfirmat@example.com'),
  ];
  // The order of these steps matters. Without the agreement the first shopper gets 400; with it
  // the unit is sold and the second gets 442. Cancelling puts the stock back as it was, and the
  // second then succeeds with the same cart.
  expect((await order(first)).status).toBe(400);
  const {body} = await order(first, agreed);
  expect((await order(second, agreed)).status).toBe(442);
  await first.put(`/oms/orders/${body.order.increment_id}/cancel`);
  expect([...world.catalogue.storeStock(sku)]).toEqual(shelf);
  expect((await order(second, agreed)).status).toBe(200);
});

it('asks for the cash fee only while cash can be paid', async () => {
  const guest = await guestWith('numerar@example.com');
  // A cart without `payment_tax` counts as a fee of 0.
  const fee = async () => (await cartOf(guest)).payment_method.additional_data.payment_tax?.[0].value ?? 0;
  expect(await fee()).toBe(15);
  // Only the delivery changes, to a store. The fee must go from 15 to 0 without a new choice of
  // payment method.
  await deliver(guest, {store_location_id: 101});
  expect(await fee()).toBe(0);

  const withVoucher = await guestWith('gratuit@example.com', KNOWN_PRODUCTS.service);
  await withVoucher.post('/checkout/cart/coupon', {coupon: 'CADOU500'});
  // The voucher has to cover the whole total before the method for nothing to pay is chosen.
  expect((await cartOf(withVoucher)).total).toBe(0);
  await choose(withVoucher, 'no_payment_required');
  expect((await order(withVoucher)).body.order.total).toBe(0);
});

it('asks for a delivery abroad what the shop asks, not what the request says', async () => {
  const guest = await guestWith('departe@example.com');
  const abroad = {country_code: 'DE', region: 'Bayern', city: 'München', delivery_method: 'abroad_delivery'};
  // The first request names no option, and its answer lists what the shop offers.
  const {data: offered} = (await deliver(guest, abroad)).body;
  const [offer] = offered.abroad_delivery_options;
  // Same offer with a price of 0.01. The cart must come back with the shop's own offer and price,
  // so the price in the request has no effect.
  const cheap = {...offer, price: {price: 0.01, priceCurrency: 'RON'}};
  const {data: cart} = (await deliver(guest, {...abroad, delivery_method_options: cheap})).body;
  expect(cart).toMatchObject({shipping_method_option: offer, shipping_taxes: [{value: offer.price.price}]});
  // A changed product name matches none of the offers, and the request is refused instead of
  // priced.
  const unknown = {...offer, productName: 'Gratuit'};
  expect((await deliver(guest, {...abroad, delivery_method_options: unknown})).status).toBe(400);
});

describe('a card in the app', () => {
  // The gateway's outcome depends on the number, but each must first pass the check digit. In 4000
  // 0000 0000 1000 the 4 and the 1 are doubled to 8 and 2, and the sum of 10 ends in 0.
  const GOOD = '4111 1111 1111 1111';
  const REFUSED = '4000 0000 0000 1000';
  const CONFIRMED = '4000 0000 0000 2008';
  const IN_PROCESS = '4000 0000 0000 3006';

  const form = (number: string, storePaymentMethod = false) => ({
    paymentMethod: {
      type: 'scheme',
      number,
      expiryMonth: '12',
      expiryYear: '2040',
      cvc: '123',
      holderName: 'Ion Pop',
    },
    storePaymentMethod,
  });
  // Goes to the gateway without a shopper, so no customer token is sent. Only the body is
  // returned; a refusal is recognised by its `statusCode`.
  const ask = async (path: string, payload: object) =>
    (await app.inject({method: 'POST', url: `/payment-gateway/${path}`, payload})).json();
  const stateOf = (number: string) => world.orders.find(number)!.order.status_code;

  // The card is sealed by the gateway first, and the order carries the sealed form. The result is
  // joined with the order's number so that its state can be looked up.
  async function payOrder(shopper: TestShopper, card: object) {
    const {body} = await order(shopper, {payment_data: await ask('cards', card)});
    return {number: body.order.increment_id as string, ...body.payment_form_data.payment_result};
  }

  // A card that fails does not undo the order: it stays in `pending_payment`.
  it.each([
    [GOOD, 'Authorised', 'registered'],
    [REFUSED, 'Refused', 'pending_payment'],
    ['4000 0000 0000 5001', 'Error', 'pending_payment'],
  ])('%s pays an order with "%s"', async (card, resultCode, state) => {
    const {number, type, data} = await payOrder(await guestWith('card@example.com', LIGHT, CARD), form(card));
    expect([type, data, stateOf(number)]).toEqual([3, {resultCode}, state]);
  });

  it('is confirmed for its own order, with another payment under way', async () => {
    const payments = [];
    // Both payments are waiting for an answer before the first is confirmed, so a mix-up between
    // them would show in the states.
    for (const email of ['unu@example.com', 'doi@example.com']) {
      const guest = await guestWith(email, LIGHT, CARD);
      payments.push({guest, ...(await payOrder(guest, form(CONFIRMED)))});
    }
    const [first, second] = payments;
    // `paymentData` from the action tells the gateway which payment the answer is for.
    const answer = (payment: typeof first, confirmation: string) =>
      payment.guest.post('/payment/details', {
        type: CARD,
        paymentData: payment.data.action.paymentData,
        details: {confirmation},
      });
    expect((await answer(first, 'accepted')).body.data).toEqual({resultCode: 'Authorised'});
    expect([stateOf(first.number), stateOf(second.number)]).toEqual(['registered', 'pending_payment']);
    expect((await answer(second, 'cancelled')).body.data).toEqual({resultCode: 'Cancelled'});
    expect(stateOf(second.number)).toBe('pending_payment');
    // An answer ends the payment: after "cancelled", the same `paymentData` can no longer be
    // accepted.
    expect((await answer(second, 'accepted')).status).toBe(400);
  });

  it('pays again, once', async () => {
    const guest = await guestWith('iar@example.com', LIGHT, CARD);
    // A refused card leaves the order pending, the only state in which the link is valid.
    const {number} = await payOrder(guest, form(REFUSED));
    const {link} = world.mailbox.sent.find(({to}) => to === 'iar@example.com')!;
    // Returns the validity together with `id` and `sessionData` from the address. An invalid link
    // has no address, so only `is_valid` remains.
    const open = async () => {
      const {is_valid, payment} = (await guest.get(`/oms/orders/payAgain/${link.split('/').pop()}`)).body;
      const address = payment?.additional_data.payment_form_data.redirect_url;
      return {is_valid, ...Object.fromEntries(address ? new URL(address).searchParams : [])};
    };
    // Two sessions for one order, both opened before either is paid. Once the first succeeds, the
    // second must be refused, or the order would be paid twice.
    const [session, other] = [await open(), await open()];
    const pay = ({id, sessionData}: any, card: string) =>
      ask(`sessions/${id}/payments`, {sessionData, ...form(card)});
    expect(await pay(session, GOOD)).toEqual({resultCode: 'Authorised'});
    expect(stateOf(number)).toBe('registered');
    expect(await pay(other, GOOD)).toMatchObject({statusCode: 400});
    expect((await open()).is_valid).toBe(false);
  });

  it('joins the saved ones only when the gateway accepts it', async () => {
    const customer = await signIn('faratelefon@example.com');
    // Opens a session that belongs to no order and pays in it, which is how a card is saved.
    const save = async (card: string) => {
      const {id, sessionData} = (await customer.post('/payment/adyen_cc/validate-card')).body.data.result
        .data;
      return {id, ...(await ask(`sessions/${id}/payments`, {sessionData, ...form(card)}))};
    };
    const masks = async () =>
      (await customer.get('/customer-management/card-token')).body.card_tokens.map(
        ({cc_mask}: {cc_mask: string}) => cc_mask,
      );
    // A form that is opened and then abandoned must save nothing.
    await customer.post('/payment/adyen_cc/validate-card');
    await save(REFUSED);
    const {action} = await save(CONFIRMED);
    await ask('details', {paymentData: action.paymentData, details: {confirmation: 'cancelled'}});
    const {id} = await save(IN_PROCESS);
    // By now one session was abandoned, one refused, one cancelled and one is still in process;
    // none may have left a card.
    expect(await masks()).toEqual([]);
    // The late result names the session's id, as there is no order. Only then does the card ending
    // in 3006 join, ahead of the one saved next.
    await ask('notifications', {reference: id, resultCode: 'Authorised'});
    await save(GOOD);
    expect(await masks()).toEqual(['4000 **** **** 3006', '4111 **** **** 1111']);
  });

  // Each case spoils one field of a good card. The last digit 2 makes the check sum 31 instead of
  // 30. Month 13 of 2040 would roll over to January 2041, still in the future, so only the range
  // check refuses it.
  it.each([
    ['a wrong number', {number: '4111 1111 1111 1112'}],
    ['a past month', {expiryYear: '2020'}],
    ['a month that does not exist', {expiryMonth: '13'}],
    ['no security code', {cvc: ''}],
  ])('is refused with %s', async (_case, wrong) => {
    const {paymentMethod} = form(GOOD);
    expect(await ask('cards', {paymentMethod: {...paymentMethod, ...wrong}})).toMatchObject({
      statusCode: 400,
    });
  });
});
