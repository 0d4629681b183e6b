/*
 * Exercises sign-in, profile, devices, telephone confirmation, addresses and account deletion
 * through the routes of a built server. Several tests share one server and with it the accounts,
 * so those that change or compare an account sign in as different people. Tests that need a
 * restart or a slowed answer build a server of their own. Refusals are checked by reading the
 * state before and after the bad request and comparing the two.
 */
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {SMS_CODE} from '../world/accounts/SmsCodes';
import {PASSWORD} from '../world/people/people';

const app = buildServer();

/**
 * Works only for accounts without a second factor: with one, the login answers without a token and
 * the shopper would stay signed out.
 */
async function signedIn(email: string): Promise<TestShopper> {
  const shopper = new TestShopper(app);
  const {body} = await shopper.post('/v2/customer-management/customer/login', {email, password: PASSWORD});
  shopper.customerToken = body.token;
  return shopper;
}

describe('signing in', () => {
  it('answers with a token, or with a code request for a second factor', async () => {
    const shopper = new TestShopper(app);
    const login = (email: string, password = PASSWORD) =>
      shopper.post('/v2/customer-management/customer/login', {email, password});
    expect((await login('ana@example.com', 'gresita')).status).toBe(400);
    expect((await login('ana@example.com')).body.token).toEqual(expect.any(String));

    // Here `customer` holds the id of the code request and the telephone. Both are needed to
    // validate the code, and only that answer brings the token.
    const {customer: request, token} = (await login('sms@example.com')).body;
    expect(token).toBeUndefined();
    const check = (sent_code: string) =>
      shopper.put(`/customer-management/sms-code/${request.id}/validate`, {
        sent_code,
        telephone: request.telephone,
      });
    // The wrong code must not use up the request, since the same id is validated again below with
    // the right one.
    expect(await check('000000')).toMatchObject({
      status: 400,
      body: {message: expect.stringContaining('Codul')},
    });
    shopper.customerToken = (await check(SMS_CODE)).body.data.token;
    expect((await shopper.get('/customer-management/customer')).body.customer.email).toBe('sms@example.com');
  });
});

it('keeps nothing of a refused profile', async () => {
  const shopper = await signedIn('nou@example.com');
  const profile = {changePassword: false, first_name: 'Alt', last_name: 'Nume', alias: '', mfa_sms: 0};
  const before = (await shopper.get('/customer-management/customer')).body;
  // The first address belongs to another account and the second is no address at all. Neither
  // refusal may leave the new names behind.
  for (const email of ['ana@example.com', 'xx']) {
    expect((await shopper.put('/customer-management/customer', {...profile, email})).status).toBe(400);
  }
  expect((await shopper.get('/customer-management/customer')).body).toEqual(before);
});

it('knows the device of somebody who signed in before the shop started anew', async () => {
  const {customerToken} = await signedIn('ana@example.com');
  // A second server that never handled this login, yet it has to accept the token.
  const restarted = new TestShopper(buildServer());
  restarted.customerToken = customerToken;
  const devices = async () =>
    (await restarted.get('/customer-management/customer/device-logins?page_no=1&items_per_page=10')).body.data
      .customer_device_logins;
  expect((await devices()).filter((device: any) => device.is_current)).toHaveLength(1);
  // Asked a second time because the listing itself notes the device: it must find the entry again
  // and not add another.
  expect((await devices()).filter((device: any) => device.is_current)).toHaveLength(1);
});

it('takes an SMS code for the number it was sent to, and for no other', async () => {
  const shopper = await signedIn('neconfirmat@example.com');
  const {id} = (await shopper.post('/customer-management/sms-code/send', {telephone: '0722000333'})).body
    .data;
  const validate = (telephone: string) =>
    shopper.put(`/customer-management/sms-code/${id}/validate`, {sent_code: SMS_CODE, telephone});
  const telephone = async () => (await shopper.get('/customer-management/customer')).body.customer;

  // The code is right but the number is not the one it was sent to, so the old number stays and
  // remains unvalidated.
  expect((await validate('0722000444')).status).toBe(400);
  expect(await telephone()).toMatchObject({telephone: '0723000005', is_telephone_validated: false});
  // The same number as in the request, spelled with country prefix and spaces, is accepted and
  // stored in its local form.
  expect((await validate('+40 722 000 333')).status).toBe(200);
  expect(await telephone()).toMatchObject({telephone: '0722000333', is_telephone_validated: true});
});

// Each row puts one value of a wrong kind into an otherwise valid address.
it.each([
  ['a number for a name', {first_name: 7}],
  ['a list for a street', {street: ['Str. Lungă 1']}],
  ['an unknown kind of customer', {customer_type: 3}],
  ['a word for a switch', {default_shipping: 'da'}],
  ['a record for a telephone', {telephone: {toString: 1}}],
])('refuses an address with %s and changes nothing', async (_case, wrong) => {
  const shopper = await signedIn('cos@example.com');
  const state = async () => [
    (await shopper.get('/customer-management/address')).body,
    (await shopper.get('/checkout/cart')).body.cart,
  ];
  const before = await state();
  const [{addresses}] = before;
  // `wrong` is spread last so that it replaces the good value. The new street would show in the
  // comparison if a refused body were stored after all.
  const body = {...addresses[0], street: 'Str. Nouă 2', ...wrong};
  expect((await shopper.post('/customer-management/address', body)).status).toBe(400);
  expect((await shopper.put(`/customer-management/address/${addresses[0].id}`, body)).status).toBe(400);
  // The cart takes addresses as well, so it is tried with both values of `address_type`, and with
  // a store location.
  for (const way of [{address_type: 1}, {address_type: 2}, {address_type: 2, store_location_id: 101}]) {
    expect((await shopper.post('/checkout/cart/address', {...body, ...way})).status).toBe(400);
  }
  expect(await state()).toEqual(before);
});

it('ends the session of somebody whose account is deleted before the answer is there', async () => {
  // Has its own server, because the slowed route and the deleted account would disturb the other
  // tests.
  const server = buildServer();
  const shopper = new TestShopper(server);
  const login = {email: 'nou@example.com', password: PASSWORD};
  shopper.customerToken = (await shopper.post('/v2/customer-management/customer/login', login)).body.token;
  // The answer is held back for 50 ms, so the removal after 10 ms falls between the request and
  // its answer.
  server.world.controls.switchOn({name: 'slow', path: 'wishlist', effect: {delayMilliseconds: 50}});
  // Not awaited here, as the removal has to be scheduled while the request is still under way.
  const answer = shopper.get('/checkout/wishlist/all');
  setTimeout(
    () => server.world.accounts.remove(server.world.accounts.findByEmail(login.email)!.customer.id),
    10,
  );
  expect(await answer).toMatchObject({status: 401});
});
