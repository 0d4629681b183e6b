/*
 * Registers the routes through which a customer signs in, opens an account, confirms a telephone
 * number or resets a password, and one by which a seller looks up a client. A login compares
 * e-mail and password, then either calls letIn at once or, for accounts with mfa_sms, sends a code
 * that the validate route exchanges for the same letIn. letIn opens the session and joins the
 * guest's cart to the customer's own. Registration and reset both read the new password through
 * readPassword. Accounts, carts, sessions, codes and mail live in the world, which the handlers
 * share.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import type {CustomerDeviceLogin} from '../../../src/models/customer';
import {refuse} from '../../core/refusals';
import {
  bodyRecord,
  bodyText,
  header,
  queryText,
  recordsOf,
  requireCustomer,
  userAgent,
} from '../../core/requests';
import {isTelephone} from '../../core/telephone';
import {typedEmail, typedTelephone} from '../../core/typedFields';
import type {Account} from '../../world/accounts/Accounts';
import {limitQuantities} from '../../world/carts/quantities';
import {isEmpty, mergeCarts} from '../../world/carts/StoredCart';
import {newAccount} from '../../world/people/people';
import type {World} from '../../world/World';

export function registerSignIn(app: FastifyInstance, world: World) {
  const {accounts, carts, mailbox, sessions, smsCodes} = world;

  for (const path of ['/v2/customer-management/customer/login', '/customer-management/customer/login']) {
    app.post(path, async request => {
      const body = bodyRecord(request);
      const account = accounts.findByEmail(bodyText(body, 'email'));
      // An unknown e-mail and a wrong password get the same answer, so the reply doesn't tell
      // which of them failed.
      if (!account || account.password !== bodyText(body, 'password')) {
        throw refuse(400, 'E-mail sau parolă incorectă.');
      }
      const {id, telephone = '', mfa_sms} = account.customer;
      // No session opens yet: the reply carries the code's id in place of a token. The customer's
      // id goes along with the code, which the send route below leaves out; the validate route
      // tells the two uses apart by signsIn.
      if (mfa_sms) {
        return {customer: {id: smsCodes.send(telephone, id), telephone}};
      }
      return letIn(request, account, body.source);
    });
  }

  app.put<{Params: {id: string}}>('/customer-management/sms-code/:id/validate', async request => {
    const body = bodyRecord(request);
    const code = smsCodes.check(
      request.params.id,
      bodyText(body, 'sent_code', {least: 0}),
      bodyText(body, 'telephone', {least: 0}),
    );
    // This must come before requireCustomer, because a customer halfway through a login has no
    // token yet. If signsIn leads to no account, the code confirms a number for someone already
    // signed in.
    const account = accounts.find(code.signsIn);
    if (account) {
      const {token, customer} = letIn(request, account, body.source);
      return {data: {...customer, token, customer}};
    }
    const {customer} = accounts.of(requireCustomer(request));
    // The number is taken from the checked code and not from the customer's earlier data, so the
    // number marked as validated is the one that the code was for.
    customer.telephone = code.telephone;
    customer.is_telephone_validated = true;
    return {data: {telephone: code.telephone}};
  });

  app.post('/customer-management/sms-code/send', async request => {
    requireCustomer(request);
    const telephone = typedTelephone(bodyRecord(request), 'telephone');
    return {data: {id: smsCodes.send(telephone)}};
  });

  /** Signs a customer in; the guest's cart comes along. */
  function letIn(request: FastifyRequest, account: Account, source: unknown) {
    const {customer} = account;
    const token = sessions.signIn(customer.id, describeDevice(request));
    const guestCart = carts.guestCart(request.cartToken);
    const ownCart = carts.open(customer.id, undefined);
    // Read before the merge, or the guest's lines would pass for older ones. An empty own cart and
    // two guest lines give false, so a checkout goes on undisturbed.
    const hadLines = !isEmpty(ownCart);
    if (guestCart) {
      mergeCarts(guestCart, ownCart);
      limitQuantities(ownCart, world);
    }
    // By now the session is open and the carts are merged. The refusal therefore carries the
    // token, so that the client can go on as a signed-in customer and show the merged cart.
    if (hadLines && source === 'checkout') {
      throw refuse(442, 'Coșul tău conține și produsele adăugate anterior. Te rugăm să îl verifici.', {
        token,
        data: {token},
      });
    }
    return {token, customer};
  }

  app.post('/customer-management/customer/check-account', async request => {
    const body = bodyRecord(request);
    const email = typedEmail(body, 'email');
    const telephone = bodyText(body, 'telephone', {least: 0});
    if (telephone && !isTelephone(telephone)) {
      throw refuse(400, 'Numărul de telefon nu este valid.');
    }
    const cart = carts.guestCart(request.cartToken);
    // The contact details are stored before the account lookup, so they stay in the guest's cart
    // even when the answer is 404. An empty telephone keeps the earlier one.
    if (cart && body.source === 'checkout') {
      cart.email = email;
      cart.telephone = telephone || cart.telephone;
    }
    if (!accounts.findByEmail(email)) {
      throw refuse(404, 'Nu există un cont cu această adresă de e-mail.');
    }
    return {};
  });

  app.get<{Params: {telephone: string}}>('/customer-management/customerByPhone/:telephone', async request => {
    const seller = requireCustomer(request);
    // A telesales customer with id 7 and no sales_consultant_id gets "7"; other customers without
    // one get an empty text. That is refused first, so an empty query value can't match it.
    const sellerId = String(seller.sales_consultant_id ?? (seller.type === 'telesales' ? seller.id : ''));
    if (!sellerId || sellerId !== queryText(request, 'sales_consultant_id')) {
      throw refuse(400, 'Doar consultanții pot căuta clienți.');
    }
    const client = accounts.findByTelephone(request.params.telephone);
    if (!client) {
      throw refuse(404, 'Nu există un cont cu acest număr de telefon.');
    }
    const {id, email} = client.customer;
    return {customer: {id, ...(email && {email})}, addresses: client.addresses};
  });

  app.post('/customer-management/customer', async request => {
    const body = bodyRecord(request);
    const email = typedEmail(body, 'email');
    const password = readPassword(body, 'password', 'password_confirm');
    const telephone = typedTelephone(body, 'telephone');
    if (accounts.findByEmail(email)) {
      throw refuse(400, 'Există deja un cont cu această adresă de e-mail.');
    }
    // The names are read while the arguments are built, so a refused name stops the route before
    // an account is added.
    const {customer, newsletters} = accounts.add(
      newAccount(
        {
          id: accounts.nextId(),
          email,
          telephone,
          first_name: bodyText(body, 'first_name', {most: 60}),
          last_name: bodyText(body, 'last_name', {most: 60}),
          is_telephone_validated: false,
        },
        password,
      ),
    );
    // Ids are compared as text, so 3 and "3" match. Newsletters that the body doesn't name are
    // switched off.
    const wanted = recordsOf(body.newsletters).map(({id}) => String(id));
    newsletters.forEach(choice => (choice.subscribed = wanted.includes(String(choice.id))));
    customer.subscriptions = wanted.length > 0;
    return {customer: {id: customer.id, email, telephone}};
  });

  app.post('/customer-management/customer/initResetPassword', async request => {
    const email = bodyText(bodyRecord(request), 'email');
    const account = accounts.findByEmail(email);
    if (!account) {
      throw refuse(400, 'Nu există un cont cu această adresă de e-mail.');
    }
    mailbox.send({kind: 'password', customerId: account.customer.id});
    return {messages: [`Ți-am trimis un e-mail la ${email.trim()} cu pașii pentru resetarea parolei.`]};
  });

  app.post<{Params: {token: string}}>('/customer-management/customer/resetPassword/:token', async request => {
    // The new password is checked before the mailed token is used, so a refused password never
    // reaches mailbox.use.
    const password = readPassword(bodyRecord(request), 'new_password', 'new_password_confirmation');
    const {customerId} = mailbox.use(request.params.token, 'password');
    accounts.find(customerId)!.password = password;
    return {messages: ['Parola a fost schimbată.']};
  });
}

/**
 * A password must match all five: "Abc12!" passes, while "Abcde1" fails for want of a special
 * character. The s flag lets the dot match line breaks too.
 */
const GOOD_PASSWORD = [/^.{6,}$/s, /[A-Z]/, /[a-z]/, /\d/, /\W/];

/** A new password; the body names it twice. */
export function readPassword(body: Record<string, unknown>, key: string, confirmation: string): string {
  const password = bodyText(body, key);
  if (!GOOD_PASSWORD.every(part => part.test(password))) {
    throw refuse(
      400,
      'Parola trebuie să aibă minimum 6 caractere, o literă mare, una mică, o cifră și un caracter special.',
    );
  }
  // A missing confirmation, or one that isn't text, is refused here as well, since the comparison
  // is strict.
  if (password !== body[confirmation]) {
    throw refuse(400, 'Parolele nu coincid.');
  }
  return password;
}

/** "Pixel 9/1.0.0 (Android 15; Build/7)" */
const USER_AGENT = /^(?<device>.*)\/\S+ \((?<system>.*?) (?<version>[\d.]*);/;

/**
 * The sample above gives os_name "Android" and os_version "15". A user agent of another shape
 * yields no groups: the name then comes from the os-type header and the version stays undefined.
 */
export function describeDevice(request: FastifyRequest): Omit<CustomerDeviceLogin, 'id'> {
  const {system, version} = USER_AGENT.exec(userAgent(request))?.groups ?? {};
  return {
    client_type: header(request, 'x-client-type') ?? 'app',
    os_name: system || header(request, 'os-type'),
    os_version: version,
    city: 'Bucuresti',
    country_code: 'RO',
    ip: request.ip,
  };
}
