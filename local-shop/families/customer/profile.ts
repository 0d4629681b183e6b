/*
 * Serves the profile of a customer and what hangs on the account: subscriptions, coupons, gift
 * cards and deletion. One update route tells from the fields of the body which change is meant and
 * carries out one kind per request. A new e-mail address and a deletion wait for confirmation: the
 * mailbox gets a message, and the action is done when its token comes back. Reading newsletter
 * choices and unsubscribing by address work without signing in.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import {readPassword} from './signIn';
import type {NewsletterChoice} from '../../../src/models/customer';
import {refuse} from '../../core/refusals';
import {bodyRecord, bodyText, recordsOf, requireCustomer} from '../../core/requests';
import {localNumber} from '../../core/telephone';
import {typedEmail, typedTelephone} from '../../core/typedFields';
import type {Account} from '../../world/accounts/Accounts';
import {newAccount} from '../../world/people/people';
import type {World} from '../../world/World';

export function registerProfile(app: FastifyInstance, world: World) {
  const {accounts, mailbox} = world;
  const accountOf = (request: FastifyRequest) => accounts.of(requireCustomer(request));

  app.get('/customer-management/customer', async request => ({customer: requireCustomer(request)}));

  app.put('/customer-management/customer', async request => {
    const account = accountOf(request);
    const body = bodyRecord(request);
    // A strict comparison, because the flag has three cases: `true` changes the password, `false`
    // the profile, and without it the body is searched for other changes.
    if (body.changePassword === true) {
      if (body.password !== account.password) {
        throw refuse(400, 'Parola actuală nu este corectă.');
      }
      // The assignment happens only once `readPassword` has returned, so a refused new password
      // leaves the old one in force.
      account.password = readPassword(body, 'new_password', 'new_password_confirmation');
      return {messages: ['Parola a fost schimbată.']};
    }
    if (body.changePassword === false) {
      return changeProfile(account, body);
    }
    if (Array.isArray(body.campaigns) || Array.isArray(body.newsletters)) {
      subscribe(account.campaigns, body.campaigns);
      subscribe(account.newsletters, body.newsletters);
      // The summary follows the newsletters alone; a chosen campaign doesn't count.
      account.customer.subscriptions = account.newsletters.some(choice => choice.subscribed);
    } else if ('store_id' in body) {
      // `null` takes the chosen store away, while another value must be the id of an existing one.
      if (body.store_id !== null && !world.stores.some(store => store.id === body.store_id)) {
        throw refuse(400, 'Magazinul ales nu există.');
      }
      account.customer.store_id = body.store_id as number | null;
    } else if (!('push_notification_id' in body) && !('mobile_app_active' in body)) {
      // A body with `push_notification_id` or `mobile_app_active` gets past this refusal and is
      // answered without anything being stored.
      throw refuse(400, 'The request holds no change that an account knows.');
    }
    return {messages: []};
  });

  function changeProfile({customer}: Account, body: Record<string, unknown>) {
    const email = typedEmail(body, 'email');
    const owner = accounts.findByEmail(email);
    // Finding the customer's own account is no conflict, so an unchanged address passes.
    if (owner && owner.customer !== customer) {
      throw refuse(400, 'Există deja un cont cu această adresă de e-mail.');
    }
    const telephone = body.telephone ? typedTelephone(body, 'telephone') : customer.telephone;
    // Both numbers are brought to their local form first, so that another spelling of the same
    // number doesn't cost the customer its validation.
    const isSameTelephone = localNumber(telephone ?? '') === localNumber(customer.telephone ?? '');
    // A new number starts out unvalidated, which also switches `mfa_sms` off below, even if the
    // body asks for it.
    const is_telephone_validated = isSameTelephone && customer.is_telephone_validated;
    // All fields are validated before any of them is stored.
    Object.assign(customer, {
      first_name: bodyText(body, 'first_name', {most: 60}),
      last_name: bodyText(body, 'last_name', {most: 60}),
      alias: bodyText(body, 'alias', {least: 0, most: 60}),
      mfa_sms: body.mfa_sms && is_telephone_validated ? 1 : 0,
      telephone,
      is_telephone_validated,
    });
    if (email === customer.email) {
      return {messages: ['Datele au fost salvate.']};
    }
    // The account still has its old address here and keeps it until the token is used. The other
    // fields are stored already.
    mailbox.send({kind: 'email', customerId: customer.id, email});
    return {messages: [`Datele au fost salvate. Confirmă noua adresă din e-mailul trimis la ${email}.`]};
  }

  app.delete('/customer-management/customer', async request => {
    mailbox.send({kind: 'deletion', customerId: requireCustomer(request).id});
    return {messages: ['Ți-am trimis un e-mail pentru confirmarea ștergerii contului.']};
  });

  app.patch<{Params: {token: string}}>(
    '/customer-management/customer/action-tokens/:token',
    async request => {
      const action = mailbox.use(request.params.token, 'email', 'deletion');
      if (action.kind === 'deletion') {
        accounts.remove(action.customerId);
        return {messages: ['Contul tău a fost șters.']};
      }
      // Only two kinds were asked for and the deletion has returned above, so this is the change
      // of address.
      accounts.customer(action.customerId)!.email = action.email;
      return {messages: ['Adresa de e-mail a fost modificată.']};
    },
  );

  app.get('/customer-management/customer_newsletters', async request => {
    // A visitor who isn't signed in gets the choices of an account made up for this answer, with
    // the state in which they start.
    const {campaigns, newsletters} = request.customer
      ? accounts.of(request.customer)
      : newAccount({id: 0, email: '', first_name: '', last_name: ''}, '');
    return {customer_campaigns: campaigns, customer_newsletters: newsletters};
  });

  app.post('/customer-management/newsletter', async request => {
    const account = accounts.findByEmail(bodyText(bodyRecord(request), 'email'));
    if (!account) {
      return {status: 'error'};
    }
    [...account.newsletters, ...account.campaigns].forEach(choice => (choice.subscribed = false));
    // With the newsletters switched off the summary has to follow, as it is stored separately and
    // not derived when read.
    account.customer.subscriptions = false;
    return {status: 'success'};
  });

  app.get('/customer-management/coupons', async request => ({coupons: accountOf(request).vouchers}));

  app.post('/price-and-promo/gift-card', async request => {
    world.vouchers.claimGiftCard(bodyText(bodyRecord(request), 'code'), accountOf(request));
    return {};
  });
}

/**
 * Changes the given choices in place. Ids that aren't among them are passed over, and choices that
 * aren't mentioned keep their state. Ids are compared as text, so 3 and "3" mean the same choice.
 */
export function subscribe(choices: NewsletterChoice[], orderOptions: unknown) {
  for (const {id, subscribe: wanted} of recordsOf(orderOptions)) {
    const choice = choices.find(known => String(known.id) === String(id));
    if (choice) {
      choice.subscribed = Boolean(wanted);
    }
  }
}
