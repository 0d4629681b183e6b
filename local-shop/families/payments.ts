import {randomUUID} from 'node:crypto';
import type {FastifyInstance} from 'fastify';
import type {PaymentMethodData} from '../../src/models/payments';
import {refuse} from '../core/refusals';
import {bodyNumber, bodyRecord, bodyText, queryText, requireCustomer, shopAddress} from '../core/requests';
import {toBani} from '../world/money';
import type {World} from '../world/World';
import {cartOf, showCart} from './cart/cartAnswers';
import {subscribe} from './customer/profile';
import {registerCards} from './payments/cards';
import {simulateLoans} from './payments/loans';
import {paymentMethods, suitsDelivery} from './payments/methods';
import {gatewayResult, paymentSteps, placeOrder} from './payments/placeOrder';

export function registerPayments(app: FastifyInstance, world: World) {
  const {accounts, orders} = world;

  app.get('/checkout/cart/paymentMethod', async request => ({
    paymentMethods: paymentMethods(cartOf(request, world), world),
  }));

  app.post('/checkout/cart/paymentMethod', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const code = bodyText(body, 'payment_code');
    const method = paymentMethods(cart, world).find(offered => offered.code === code);
    if (!method || !suitsDelivery(method, cart)) {
      throw refuse(400, 'Metoda de plată nu este disponibilă pentru această comandă.');
    }
    const warning = method.options?.warning?.[String(cart.billing?.customer_type ?? 1) as '1' | '2'];
    if (warning) {
      throw refuse(400, warning);
    }
    cart.payment = body as PaymentMethodData;
    return {data: showCart(cart, world)};
  });

  app.post('/v2/checkout/order', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const consultantId = queryText(request, 'sales_consultant_id');
    if (consultantId !== undefined) {
      checkConsultant(requireCustomer(request), consultantId);
      const client =
        accounts.find(Number(body.customer_id) || undefined) ??
        accounts.findByTelephone(String(body.customer_account_telephone ?? ''));
      const typedEmail = typeof body.email === 'string' ? body.email : '';
      const email = typedEmail || client?.customer.email || cart.email;
      if (!email) {
        throw refuse(400, 'Introdu adresa de e-mail a clientului.');
      }
      return {
        // The consultant has shown the client what stands on display.
        order: placeOrder(cart, {customerId: client?.customer.id, email, acceptsDisplayUnit: true}, world)
          .placed,
        payment_form_data: null,
      };
    }
    const {placed, order} = placeOrder(
      cart,
      {
        customerId: request.customer?.id,
        acceptsDisplayUnit: body.reserve_last_product_on_shelf_user_agreement === true,
      },
      world,
    );
    if (request.customer) {
      subscribe(accounts.of(request.customer).newsletters, body.newsletters);
      subscribe(accounts.of(request.customer).campaigns, body.campaigns);
    }
    const steps = paymentSteps(
      placed.payment_method.payment_code,
      order,
      shopAddress(request),
      body.payment_data,
    );
    const result = steps?.payment_result?.data;
    if (result && 'resultCode' in result && result.resultCode === 'Authorised') {
      orders.settlePayment(placed.increment_id, true);
    }
    return {order: placed, payment_form_data: steps};
  });

  app.post('/payment/details', async request => {
    const result = gatewayResult({...bodyRecord(request), action: undefined, type: undefined});
    const waiting = orders.latestUnpaid(request.customer?.id);
    const isRefused = result.resultCode === 'Refused';
    if (waiting && !isRefused) {
      orders.settlePayment(waiting.order.increment_id, true);
    }
    return {data: {resultCode: isRefused ? 'Refused' : 'Authorised'}};
  });

  app.get<{Params: {key: string}}>('/oms/orders/payAgain/:key', async request => {
    const order = orders.find(request.params.key);
    if (order?.order.status_code !== 'pending_payment') {
      return {is_valid: false};
    }
    const session = `id=CS${randomUUID()}&sessionData=Ab02b4c0!${randomUUID()}`;
    const redirect_url = `${shopAddress(request)}/plata/${order.order.increment_id}?${session}`;
    return {is_valid: true, payment: {additional_data: {payment_form_data: {redirect_url}}}};
  });

  app.get('/payment/simulate-loan', async request => {
    const amount = Number(queryText(request, 'amount'));
    if (!(amount > 0)) {
      throw refuse(400, '"amount" in the query must be above 0.');
    }
    const data = simulateLoans(toBani(amount));
    return {data, ...data};
  });

  app.post('/oms/fintara/leads', async request => {
    const body = bodyRecord(request);
    ['firstname', 'lastname', 'email', 'phone'].forEach(key => bodyText(body, key));
    bodyNumber(body, 'amount', {least: 1});
    return {};
  });

  registerCards(app, world);
}

/** A store consultant signs with the own consultant number, a phone-sales agent with the customer id. */
function checkConsultant(
  customer: {id: number; type?: string; sales_consultant_id?: number | string | null},
  consultantId: string,
) {
  const own = customer.sales_consultant_id ?? (customer.type === 'telesales' ? customer.id : undefined);
  if (own === undefined || String(own) !== consultantId) {
    throw refuse(400, 'Doar consultanții pot plasa comenzi pentru clienți.');
  }
}
