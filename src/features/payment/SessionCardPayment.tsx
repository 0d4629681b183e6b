import {useRef} from 'react';

import {
  CANCELLED_BY_SHOPPER,
  CardPayment,
  type CardPaymentForm,
  type CardPaymentSession,
} from '@/platform/cardPayment';

import {CardForm} from './CardForm/CardForm';
import {PAYING_SETTINGS, useAdyen} from './useAdyen';

/** "unknown": the answer to the payment was lost. */
export type SessionOutcome = 'succeeded' | 'processing' | 'refused' | 'failed' | 'cancelled' | 'unknown';

const OUTCOMES: Partial<Record<string, SessionOutcome>> = {
  Authorised: 'succeeded',
  Pending: 'processing',
  Received: 'processing',
  Refused: 'refused',
};

/** The form reports these before it pays anything. */
const ERRORS_BEFORE_PAYMENT: Partial<Record<string, SessionOutcome>> = {
  [CANCELLED_BY_SHOPPER]: 'cancelled',
  notSupported: 'failed',
  noClientKey: 'failed',
  noPayment: 'failed',
  invalidPaymentMethods: 'failed',
  noPaymentMethod: 'failed',
  sessionError: 'failed',
};

interface SessionCardPaymentProps {
  /** Created by the backend, for an unpaid order or for saving a card. */
  session: CardPaymentSession;
  /** The card is saved, not charged. */
  savesCard?: boolean;
  /** Called once, after the form has closed. */
  onEnd: (outcome: SessionOutcome) => void;
}

/** The card gateway's form for a session. It opens on mount; unmount it when it has ended. */
export function SessionCardPayment({session, savesCard = false, onEnd}: SessionCardPaymentProps) {
  const {sdkConfig} = useAdyen();
  const hasEnded = useRef(false);

  const end = (outcome: SessionOutcome, form: CardPaymentForm) => {
    if (!hasEnded.current) {
      hasEnded.current = true;
      // The form has already shown the result: reporting a failure would show a second one on Android.
      form.hide(true);
      onEnd(outcome);
    }
  };

  return (
    <CardPayment
      settings={{...sdkConfig, ...(savesCard ? {amount: {currency: 'RON', value: 0}} : PAYING_SETTINGS)}}
      source={{session}}
      startsWithCard={savesCard}
      onComplete={({resultCode}, form) =>
        end(resultCode ? (OUTCOMES[resultCode] ?? 'failed') : 'unknown', form)
      }
      onError={({errorCode}, form) => end(ERRORS_BEFORE_PAYMENT[errorCode] ?? 'unknown', form)}
      BrowserForm={CardForm}
    />
  );
}
