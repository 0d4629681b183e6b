import type {Card, CardPaymentResult, CardPaymentSession, CardPaymentSettings} from './types';

/** The gateway's message about a refused card. Empty if the gateway couldn't be reached. */
export class GatewayRefusal extends Error {}

export type GatewayAnswer = CardPaymentResult & {action?: {paymentData?: string}};

/** Card data is only sent to the gateway. The shop's client would add the customer's token and report errors. */
async function send<Answer>(path: string, body?: object): Promise<Answer> {
  const response = await fetch(`/payment-gateway/${path}`, {
    ...(body && {method: 'POST', body: JSON.stringify(body)}),
    headers: {'Content-Type': 'application/json'},
    credentials: 'omit',
  });
  const answer = await response.json();
  if (!response.ok) {
    throw new GatewayRefusal(typeof answer?.message === 'string' ? answer.message : '');
  }
  return answer;
}

const paymentWith = (card: Card, isKept: boolean) => ({
  paymentMethod: {type: 'scheme', ...card},
  storePaymentMethod: isKept,
});

/** Exchanges a card's data for a token that the shop can charge. */
export const tokenizeCard = (card: Card, isKept: boolean) => send<object>('cards', paymentWith(card, isKept));

export const openSession = ({id, sessionData}: CardPaymentSession) =>
  send<{amount?: CardPaymentSettings['amount']}>(
    `sessions/${encodeURIComponent(id)}?sessionData=${encodeURIComponent(sessionData)}`,
  );

export const payInSession = ({id, sessionData}: CardPaymentSession, card: Card, isKept: boolean) =>
  send<GatewayAnswer>(`sessions/${encodeURIComponent(id)}/payments`, {
    ...paymentWith(card, isKept),
    sessionData,
  });

export const sendDetails = (details: object) => send<GatewayAnswer>('details', details);
