import {randomUUID} from 'node:crypto';

import type {GatewayResult} from '../../../src/models/payments';
import {ownValue} from '../../core/ownValue';
import {refuse} from '../../core/refusals';
import type {World} from '../World';

export interface Card {
  /** Digits alone. */
  number: string;
  /** The last day on which it is good, "YYYY-MM-DD". */
  expires: string;
  /** The customer wants to find it among the saved cards next time. */
  isKept: boolean;
}

/** What a card is asked for: an order to pay, an account to keep the card in, or both. */
interface Purpose {
  order?: string;
  customerId?: number;
}

interface CardPayment extends Purpose {
  id: string;
  sessionData: string;
  card?: Card;
  state: 'open' | 'confirming' | 'waiting' | 'over';
}

const CONFIRMATION = 'ChallengeShopper';

/** What these cards bring; every other one is good. */
const RESULTS: Readonly<Record<string, string>> = {
  '4000000000001000': 'Refused',
  '4000000000002008': CONFIRMATION,
  '4000000000003006': 'Pending',
  '4000000000004004': 'Received',
  '4000000000005001': 'Error',
};

/** How a customer may answer the bank that asks for a confirmation. */
const ANSWERS: Readonly<Record<string, string>> = {
  accepted: 'Authorised',
  refused: 'Refused',
  cancelled: 'Cancelled',
};

/** The gateway behind the app's own card form. Whatever becomes of a payment, it tells the shop. */
export class CardGateway {
  private readonly sealedCards = new Map<string, Card>();
  private readonly payments = new Map<string, CardPayment>();

  constructor(private readonly shop: Pick<World, 'accounts' | 'orders'>) {}

  /** Exchanges a card's data for a token, so that the shop never sees the card's number. */
  seal(card: Card): string {
    const sealedCard = randomUUID();
    this.sealedCards.set(sealedCard, card);
    return sealedCard;
  }

  open(purpose: Purpose): CardPayment {
    const payment: CardPayment = {
      ...purpose,
      id: `CS${randomUUID()}`,
      sessionData: `Ab02b4c0!${randomUUID()}`,
      state: 'open',
    };
    this.payments.set(payment.id, payment);
    return payment;
  }

  /** A payment that still waits for its card. */
  session(id: string, sessionData: unknown): CardPayment {
    const payment = this.payments.get(id);
    if (payment?.sessionData !== sessionData || payment?.state !== 'open' || !this.isWanted(payment)) {
      throw refuse(400, 'Sesiunea de plată a expirat.');
    }
    return payment;
  }

  pay(payment: CardPayment, card: Card | undefined): GatewayResult {
    payment.card = card;
    const resultCode = ownValue(RESULTS, card?.number ?? '') ?? 'Authorised';
    if (resultCode !== CONFIRMATION) {
      return this.settle(payment, resultCode);
    }
    payment.state = 'confirming';
    return {
      resultCode,
      action: {
        type: 'threeDS2',
        subtype: 'challenge',
        paymentMethodType: 'scheme',
        paymentData: payment.id,
      },
    };
  }

  /** Pays an order with what the app's card form has handed to the shop. */
  payOrder(order: string, customerId: number | undefined, paymentData: object): GatewayResult {
    const payment = this.open({order, customerId});
    const {paymentMethod} = paymentData as {paymentMethod?: {type?: unknown; sealedCard?: unknown}};
    if (paymentMethod?.sealedCard === undefined && paymentMethod?.type) {
      // Phones encrypt cards and wallets for the real gateway. They can't be read here, so the payment
      // always succeeds.
      return this.pay(payment, undefined);
    }
    const card = this.sealedCards.get(String(paymentMethod?.sealedCard));
    return card ? this.pay(payment, card) : this.settle(payment, 'Error');
  }

  /** The customer has answered the bank. */
  confirm({paymentData, details}: {paymentData?: unknown; details?: unknown}): GatewayResult {
    const payment = this.payments.get(String(paymentData));
    const {confirmation} = (details ?? {}) as {confirmation?: unknown};
    const resultCode = ownValue(ANSWERS, String(confirmation));
    if (payment?.state !== 'confirming' || !resultCode) {
      throw refuse(400, 'Plata nu așteaptă această confirmare.');
    }
    return this.settle(payment, this.isWanted(payment) ? resultCode : 'Error');
  }

  /** The result of a payment that was completed elsewhere: at the bank, or in a phone's own form. */
  hear(reference: string, resultCode: string) {
    const payment = [...this.payments.values()]
      .reverse()
      .find(({id, order, state}) => state !== 'over' && (id === reference || order === reference));
    if (!payment) {
      throw refuse(404, 'No payment under way has this reference.');
    }
    this.settle(payment, resultCode);
  }

  private settle(payment: CardPayment, resultCode: string): GatewayResult {
    payment.state = resultCode === 'Pending' || resultCode === 'Received' ? 'waiting' : 'over';
    if (resultCode === 'Authorised') {
      const {order, customerId, card} = payment;
      if (order) {
        this.shop.orders.settlePayment(order, true);
      }
      if (card && customerId !== undefined && (card.isKept || !order)) {
        this.shop.accounts.keepCard(customerId, card);
      }
    }
    return {resultCode};
  }

  /** An order is paid once, however many forms are open for it. */
  private isWanted({order}: CardPayment): boolean {
    return !order || this.shop.orders.find(order)?.order.status_code === 'pending_payment';
  }
}
