/*
 * Follows gift cards from the cart to a coupon that can be spent. The first table spoils one
 * detail of a valid body at a time and expects a refusal; the second buys cards with two kinds of
 * payment and picks the codes out of the mailbox. Each case builds its own server.
 */
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {PASSWORD} from '../world/people/people';

const gift = {
  from_name: 'Ana',
  to_name: 'Maria',
  to_email: 'maria@example.com',
  message: 'La mulți ani!',
  value: 300,
};
const body = {
  sku: 'CARDCADOURETAIL',
  quantity: 1,
  seller_id: 1,
  gift_card: 300,
  additional_data: {gift_card: {...gift, theme: 'standard'}},
};

it.each([
  ['another value', {gift_card: 200}],
  ['no receiver', {additional_data: {gift_card: {...gift, to_name: ''}}}],
  ['a false e-mail', {additional_data: {gift_card: {...gift, to_email: 'maria'}}}],
])('refuses a gift card with %s', async (_case, wrong) => {
  expect((await new TestShopper(buildServer()).post('/checkout/cart/item', {...body, ...wrong})).status).toBe(
    400,
  );
});

it.each(['payu_cc', 'payu_wire'])('mails a code for each gift card once %s has paid them', async payment => {
  const shop = buildServer();
  const shopper = new TestShopper(shop);
  const {mailbox, orders} = shop.world;
  await shopper.post('/checkout/cart/item', body);
  // The card went into the cart before this login, so finding it there afterwards shows that the
  // guest's cart came along.
  const login = {email: 'cos@example.com', password: PASSWORD};
  shopper.customerToken = (await shopper.post('/v2/customer-management/customer/login', login)).body.token;
  const {cart} = (await shopper.get('/checkout/cart?collect_totals=1')).body;
  expect(Object.values(cart.cart_items)).toMatchObject([{sku: body.sku}]);
  // Three cards in one line must later bring three codes.
  await shopper.put('/checkout/cart/item', {sku: body.sku, seller_id: 1, quantity: 3});

  const {addresses} = (await shopper.get('/customer-management/address')).body;
  await shopper.post('checkout/cart/address', {...addresses[0], address_type: 1});
  const choose = (payment_code: string) =>
    shopper.post('/checkout/cart/paymentMethod', {payment_code, form_data: {}});
  expect((await choose('cash_on_delivery')).status).toBe(400);
  await choose(payment);
  // A function, because the mailbox has to be filtered afresh after each step.
  const sent = () => mailbox.sent.filter(({to}) => to === gift.to_email);
  const before = sent();
  const {order} = (await shopper.post('v2/checkout/order', {})).body;
  // Placing the order alone must mail nothing to the receiver; the codes wait for settlePayment.
  expect(sent()).toEqual(before);
  orders.settlePayment(order.increment_id, true);
  const codes = sent().map(({subject}) => subject.split(': ')[1]);
  // The set drops duplicates, so three new mails with a repeated code would fail here.
  expect(new Set(codes).size).toBe(before.length + 3);
  const [code] = codes;

  // The spaces around the code check that typed blanks are tolerated.
  expect((await shopper.post('/price-and-promo/gift-card', {code: ` ${code} `})).status).toBe(200);
  const {coupons} = (await shopper.get('/customer-management/coupons')).body;
  expect(coupons).toContainEqual(expect.objectContaining({code, discount_value: 300}));
  await shopper.post('/checkout/cart/item', {sku: shop.world.catalogue.skus[0], quantity: 1});
  expect((await shopper.post('/checkout/cart/coupon', {coupon: code})).status).toBe(200);
});
