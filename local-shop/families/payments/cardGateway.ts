import type {FastifyInstance} from 'fastify';

import {refuse} from '../../core/refusals';
import {bodyRecord, bodyText, queryText} from '../../core/requests';
import type {Card} from '../../world/payments/CardGateway';
import type {World} from '../../world/World';

type Keyed = {Params: {id: string}};

/**
 * What the app's card form talks to in a browser; on a phone the gateway's own form talks to the gateway itself.
 *
 * Paying an order: `POST cards` with the card answers with the `payment_data` of the order. The shop pays with it and
 * passes the result on. Paying again, and saving a card, have a session: `POST sessions/{id}/payments`.
 *
 * A result with an `action` waits for the customer's answer to the bank, as `{paymentData, details: {confirmation}}`
 * with the action's `paymentData` and "accepted", "refused" or "cancelled": to `POST details`, or for an order to the
 * shop's `payment/details`. A form that is closed tells nobody: nothing is paid or saved.
 */
export function registerCardGateway(app: FastifyInstance, {cardGateway, orders, now}: World) {
  app.post('/payment-gateway/cards', async request => {
    const body = bodyRecord(request);
    const sealedCard = cardGateway.seal(readCard(body, now()));
    return {
      paymentMethod: {type: 'scheme', sealedCard},
      storePaymentMethod: body.storePaymentMethod === true,
    };
  });

  app.get<Keyed>('/payment-gateway/sessions/:id', async request => {
    const {id, order} = cardGateway.session(request.params.id, queryText(request, 'sessionData'));
    const value = Math.round(Number(orders.find(order ?? '')?.order.grand_total ?? 0) * 100);
    return {
      id,
      amount: {currency: 'RON', value},
      paymentMethods: CARD_METHODS,
    };
  });

  app.post<Keyed>('/payment-gateway/sessions/:id/payments', async request => {
    const body = bodyRecord(request);
    const payment = cardGateway.session(request.params.id, body.sessionData);
    return cardGateway.pay(payment, readCard(body, now()));
  });

  app.post('/payment-gateway/details', async request => cardGateway.confirm(bodyRecord(request)));

  /** How a payment ended that is still under way here; `reference` is the order's number or the session's id. */
  app.post('/payment-gateway/notifications', async request => {
    const body = bodyRecord(request);
    cardGateway.hear(bodyText(body, 'reference'), bodyText(body, 'resultCode'));
    return {};
  });
}

/** The list that the app's card form starts from. */
export const CARD_METHODS = {paymentMethods: [{type: 'scheme', name: 'Card'}]};

function readCard(body: Record<string, unknown>, now: Date): Card {
  const card = bodyRecord({body: body.paymentMethod});
  const number = bodyText(card, 'number').replace(/[\s-]/g, '');
  if (!/^\d{13,19}$/.test(number) || !hasCheckDigit(number)) {
    throw refuse(400, 'Numărul cardului nu este valid.');
  }
  const [month, year] = [bodyText(card, 'expiryMonth'), bodyText(card, 'expiryYear')].map(Number);
  const fullYear = year < 100 ? 2000 + year : year;
  // Day 0 of the next month is the last one of this.
  const lastDay = new Date(Date.UTC(fullYear, month, 0));
  if (!(month >= 1 && month <= 12) || !(lastDay.getTime() + DAY > now.getTime())) {
    throw refuse(400, 'Cardul a expirat.');
  }
  if (!/^\d{3,4}$/.test(bodyText(card, 'cvc'))) {
    throw refuse(400, 'Codul de siguranță nu este valid.');
  }
  bodyText(card, 'holderName');
  return {
    number,
    expires: lastDay.toISOString().slice(0, 10),
    isKept: body.storePaymentMethod === true,
  };
}

const DAY = 86_400_000;

/** Every second digit from the right counts double, by its digits; the sum of all ends in 0. */
const hasCheckDigit = (number: string) =>
  [...number].reverse().reduce((sum, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
  0;
