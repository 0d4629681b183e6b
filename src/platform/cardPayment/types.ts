import type {ComponentType} from 'react';

/** How the gateway's form is set up, as its SDK takes it. */
export interface CardPaymentSettings {
  environment: 'test' | 'live';
  /** The shop's public key. */
  clientKey: string;
  /** The address to which the bank's page redirects. */
  returnUrl: string;
  locale: string;
  countryCode: string;
  /** In whole bani. 0 for a card that is only saved. */
  amount?: {currency: 'RON'; value: number};
  analytics: {enabled: boolean};
  dropin: {showPreselectedStoredPaymentMethod: boolean; skipListWhenSinglePaymentMethod: boolean};
  card: {showStorePaymentField: boolean; holderNameRequired: boolean};
  applepay?: {merchantID: string; merchantName?: string; allowOnboarding: boolean};
}

/**
 * What the form begins with. With a list of payment methods it reports what the shopper has entered, and the shop pays
 * with it. In a session the form pays by itself.
 */
export type CardPaymentSource = {paymentMethods: object} | {session: CardPaymentSession};
export interface CardPaymentSession {
  id: string;
  sessionData: string;
}

/** The form while it is open. */
export interface CardPaymentForm {
  /** Continues with the gateway's next step, such as a confirmation by the shopper's bank. */
  handle(action: object): void;
  hide(isSuccess: boolean): void;
}

export interface CardPaymentResult {
  /** "Authorised", "Refused" and so on. */
  resultCode?: string;
}

/** `errorCode` of a form that the shopper has closed. */
export const CANCELLED_BY_SHOPPER = 'canceledByShopper';
/** `errorCode` when the answer to a payment was lost. */
export const RESULT_LOST = 'resultLost';

/** The gateway's form for cards. It opens when it mounts, above the screen, and stays until it is hidden. */
export interface CardPaymentProps {
  settings: CardPaymentSettings;
  source: CardPaymentSource;
  /** Begins with the fields of a card where cards are offered, and not with the list of payment methods. */
  startsWithCard?: boolean;
  /** Not in a session: the data with which the backend makes the payment. */
  onSubmit?(paymentData: object, form: CardPaymentForm): void;
  /** Not in a session: the result of an action, for the backend. */
  onAdditionalDetails?(details: object, form: CardPaymentForm): void;
  onComplete?(result: CardPaymentResult, form: CardPaymentForm): void;
  onError(error: {errorCode: string}, form: CardPaymentForm): void;
  /** Draws the form in a browser. On phones the gateway's SDK does. */
  BrowserForm: ComponentType<BrowserFormProps>;
}

export interface Card {
  number: string;
  expiryMonth: string;
  expiryYear: string;
  cvc: string;
  holderName: string;
}

/** A card that the shopper has saved with the gateway. */
export interface StoredCard {
  id: string;
  /** "Visa" */
  name: string;
  lastFour: string;
}

/**
 * - card: the shopper chooses or enters a card
 * - checking: the gateway looks at it, and nothing is paid yet
 * - paying: closing the form only hides it
 * - confirming: the shopper's bank asks whether the payment is all right
 */
export type CardPaymentStage = 'card' | 'checking' | 'paying' | 'confirming';

export interface BrowserFormProps {
  isOpen: boolean;
  stage: CardPaymentStage;
  settings: CardPaymentSettings;
  storedCards: readonly StoredCard[];
  /** The reason why the gateway refused the card. */
  problem?: string;
  /** `isKept`: the card should be saved. */
  onSubmit(card: Card, isKept: boolean): void;
  onSubmitStored(card: StoredCard): void;
  onConfirm(isAccepted: boolean): void;
  onClose(): void;
}
