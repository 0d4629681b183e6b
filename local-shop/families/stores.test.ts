/*
 * Reserves products in stores through the server's routes: single pieces that can be put aside
 * once, a guest who receives an account, and fields that must be refused. The tests share one
 * world and depend on their order, because the account test counts the two reservations made
 * before it.
 */
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {KNOWN_PRODUCTS} from '../world/catalogue/showcase';
import {PASSWORD} from '../world/people/people';

const app = buildServer();
const shopper = new TestShopper(app);
const {catalogue, mailbox} = app.world;

afterAll(() => app.close());

/**
 * The last name has exactly the 64 letters allowed; the refused case further down has 65.
 */
const reservation = {
  customer_email: 'vecina@example.com',
  customer_firstname: 'Ștefania',
  customer_lastname: 'O'.repeat(64),
  customer_phone: '0722 123 456',
  product_sku: KNOWN_PRODUCTS.onDisplay,
  store_location_id: 1,
};
/**
 * The code and the store are both read from the unit itself, since a reservation must name the
 * unit's own code and the store that holds it.
 */
const unit = catalogue.article(KNOWN_PRODUCTS.oneResealed)!.resealed[0];
const openBox = {
  ...reservation,
  product_sku: unit.sku,
  resealed_code: unit.resealed_code,
  store_location_id: unit.stock.store_availability_location.id,
};

it.each([
  ['the last piece of a store', reservation],
  ['an open-box unit', openBox],
])('puts %s aside once', async (_what, request) => {
  const wanted = `catalog/product/store_availability/${request.product_sku}`;
  // Exactly one store has the piece, so the first reservation uses it up and the same request is
  // then refused.
  expect((await shopper.get(wanted)).body.product.stockInfo).toHaveLength(1);
  expect((await shopper.post('oms/reservations', request)).status).toBe(200);
  expect(await shopper.post('oms/reservations', request)).toMatchObject({
    status: 400,
    body: {message: 'Produsul nu mai este disponibil în magazinul ales.'},
  });
});

it('gives a guest an account that holds the reservations', async () => {
  const link = mailbox.sent.find(({to}) => to === reservation.customer_email)!.link;
  // The token is the last part of the link in the mail. Choosing a password with it lets the guest
  // sign in to the account.
  const token = link.split('/').at(-1);
  const passwords = {new_password: PASSWORD, new_password_confirmation: PASSWORD};
  await shopper.post(`customer-management/customer/resetPassword/${token}`, passwords);
  const {body} = await shopper.post('v2/customer-management/customer/login', {
    email: reservation.customer_email,
    password: PASSWORD,
  });
  shopper.customerToken = body.token;
  // Both reservations were made with the same address, so they must be in one account and not in
  // two.
  expect((await shopper.get('oms/reservations?page_no=1')).body.reservations).toHaveLength(2);
});

it.each([
  ['a false e-mail', {customer_email: 'vecina'}],
  ['a false telephone', {customer_phone: '12'}],
  ['a name that is too long', {customer_lastname: 'O'.repeat(65)}],
  ['the code of another unit', {resealed_code: 'R00000'}],
])('refuses %s', async (_what, wrong) => {
  // The ordinary product replaces the one whose last piece is gone, as that would be refused
  // whatever the fields hold. The wrong field is spread last so that it wins.
  const request = {...reservation, product_sku: KNOWN_PRODUCTS.ordinary, ...wrong};
  expect((await shopper.post('oms/reservations', request)).status).toBe(400);
});
