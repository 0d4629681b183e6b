/*
 * Takes a cart from the choice of a payment method to a placed order, and handles paying by card
 * afterwards. The chosen method is kept on the cart; ordering combines that cart with a `Buyer`,
 * built in one way for a consultant's client and in another for people who order for themselves.
 * Card payments go through the world's card gateway, which also serves the confirmation and the
 * pay-again link. Loan simulation and loan leads stand apart and touch neither cart nor order.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import type {PaymentMethodData} from '../../src/models/payments';
import {refuse} from '../core/refusals';
import {
  bodyNumber,
  bodyRecord,
  bodyText,
  queryText,
  recordsOf,
  requireCustomer,
  shopAddress,
} from '../core/requests';
import type {StoredCart} from '../world/carts/StoredCart';
import {toBani} from '../world/money';
import type {World} from '../world/World';
import {cartOf, showCart} from './cart/cartAnswers';
import {subscribe} from './customer/profile';
import {registerCards} from './payments/cards';
import {simulateLoans} from './payments/loans';
import {paymentMethods, paymentObstacle} from './payments/methods';
import {type Buyer, paymentSteps, placeOrder} from './payments/placeOrder';

export function registerPayments(app: FastifyInstance, world: World) {
  const {accounts, cardGateway, orders} = world;

  app.get('/checkout/cart/paymentMethod', async request => ({
    paymentMethods: paymentMethods(cartOf(request, world), world),
  }));

  app.post('/checkout/cart/paymentMethod', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const code = bodyText(body, 'payment_code');
    // Checked before the cart is written, so a refused method leaves the earlier choice in place.
    const obstacle = paymentObstacle(code, cart, world);
    if (obstacle) {
      throw refuse(400, obstacle);
    }
    cart.payment = body as PaymentMethodData;
    return {data: showCart(cart, world)};
  });

  app.post('/v2/checkout/order', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const consultantId = queryText(request, 'sales_consultant_id');
    // The mere presence of the parameter selects this branch. The consultant is checked before
    // anything is placed, and the answer has no payment steps.
    if (consultantId !== undefined) {
      checkConsultant(requireCustomer(request), consultantId);
      const {placed} = placeOrder(cart, clientIn(body, world), world);
      return {order: placed, payment_form_data: null};
    }
    // The order exists before the card is charged. A refused card therefore leaves an order that
    // can be paid later through `payAgain`.
    const {placed, order} = placeOrder(cart, shopperOf(request, cart, body), world);
    // Comes after `placeOrder`, so an order that is refused there changes no subscriptions. Guests
    // have no account to change.
    if (request.customer) {
      subscribe(accounts.of(request.customer).newsletters, body.newsletters);
      subscribe(accounts.of(request.customer).campaigns, body.campaigns);
    }
    const code = placed.payment_method.payment_code;
    const [paymentData] = recordsOf([body.payment_data]);
    const cardResult =
      code === 'adyen_cc' && paymentData
        ? cardGateway.payOrder(placed.increment_id, request.customer?.id, paymentData)
        : undefined;
    const steps = paymentSteps(code, order, shopAddress(request), cardResult);
    return {order: placed, payment_form_data: steps};
  });

  app.post('/payment/details', async request => ({data: cardGateway.confirm(bodyRecord(request))}));

  app.get<{Params: {key: string}}>('/oms/orders/payAgain/:key', async request => {
    const order = orders.find(request.params.key);
    // An unknown key and an order that is no longer pending get the same answer, and no session is
    // opened for them.
    if (order?.order.status_code !== 'pending_payment') {
      return {is_valid: false};
    }
    const {increment_id} = order.order;
    // Each visit opens a new session, so one order can have several at once.
    const {id, sessionData} = cardGateway.open({order: increment_id, customerId: request.customer?.id});
    const redirect_url = `${shopAddress(request)}/plata/${increment_id}?id=${id}&sessionData=${sessionData}`;
    return {is_valid: true, payment: {additional_data: {payment_form_data: {redirect_url}}}};
  });

  app.get('/payment/simulate-loan', async request => {
    const amount = Number(queryText(request, 'amount'));
    // Written as a negation to catch NaN too: a missing or non-numeric amount would pass a test
    // for `amount <= 0`.
    if (!(amount > 0)) {
      throw refuse(400, '"amount" in the query must be above 0.');
    }
    const data = simulateLoans(toBani(amount));
    return {data, ...data};
  });

  app.post('/oms/fintara/leads', async request => {
    const body = bodyRecord(request);
    // The fields are read only to check them; nothing is stored.
    ['firstname', 'lastname', 'email', 'phone'].forEach(key => bodyText(body, key));
    bodyNumber(body, 'amount', {least: 1});
    return {};
  });

  registerCards(app, world);
}

/** The client for whom a consultant orders. */
function clientIn(body: Record<string, unknown>, {accounts}: World): Buyer {
  const telephone = bodyText(body, 'customer_account_telephone', {least: 0});
  const typedEmail = bodyText(body, 'email', {least: 0}).trim();
  // A missing, zero or non-numeric id becomes `undefined`, and the telephone decides when the id
  // finds nobody. A telephone or e-mail without an account is still enough to order; `customerId`
  // is then undefined.
  const client = accounts.find(Number(body.customer_id) || undefined) ?? accounts.findByTelephone(telephone);
  if (!client && !telephone && !typedEmail) {
    throw refuse(400, 'Introdu numărul de telefon al clientului.');
  }
  return {
    customerId: client?.customer.id,
    // Not the cart's e-mail, which may be that of the previous client.
    email: typedEmail || client?.customer.email || '',
    telephone,
    // The consultant has shown the client the unit on display.
    acceptsDisplayUnit: true,
  };
}

/** The customer or guest who orders for themselves. */
function shopperOf(
  {customer}: Pick<FastifyRequest, 'customer'>,
  cart: StoredCart,
  body: Record<string, unknown>,
): Buyer {
  // The cart's address wins over the account's, and that over the billing one. `||` also skips
  // empty strings.
  const email = cart.email || customer?.email || cart.billing?.email;
  if (!email) {
    throw refuse(400, 'Introdu o adresă de e-mail pentru a continua.');
  }
  // Only a literal `true` counts as agreement to the unit on display; the text "true" does not.
  return {
    customerId: customer?.id,
    email,
    telephone: cart.telephone || bodyText(body, 'customer_account_telephone', {least: 0}),
    acceptsDisplayUnit: body.reserve_last_product_on_shelf_user_agreement === true,
  };
}

/** A store consultant signs with the own consultant number, a phone-sales agent with the customer id. */
function checkConsultant(
  customer: {id: number; type?: string; sales_consultant_id?: number | string | null},
  consultantId: string,
) {
  const own = customer.sales_consultant_id ?? (customer.type === 'telesales' ? customer.id : undefined);
  // The number may be stored as a number while the query is text, so 501 is compared as "501".
  // Without the `undefined` test, the text "undefined" would match.
  if (own === undefined || String(own) !== consultantId) {
    throw refuse(400, 'Doar consultanții pot plasa comenzi pentru clienți.');
  }
}
