import {useRef} from 'react';

import {
  CANCELLED_BY_SHOPPER,
  CardPayment,
  type CardPaymentForm,
  type CardPaymentSession,
} from '@/platform/cardPayment';

import {CardForm} from './CardForm/CardForm';
import {PAYING_SETTINGS, useAdyen} from './useAdyen';

export type SessionOutcome = 'succeeded' | 'processing' | 'refused' | 'failed' | 'cancelled';

const OUTCOMES: Partial<Record<string, SessionOutcome>> = {
  Authorised: 'succeeded',
  Pending: 'processing',
  Received: 'processing',
  Refused: 'refused',
};

interface SessionCardPaymentProps {
  /** Opened by the shop: for an order that isn't paid, or for a card to save. */
  session: CardPaymentSession;
  /** The card is only saved. */
  savesCard?: boolean;
  /** Called once. The form has closed by then. */
  onEnd: (outcome: SessionOutcome) => void;
}

/** The card gateway's form for a session. It opens when it mounts; unmount it when it has ended. */
export function SessionCardPayment({session, savesCard = false, onEnd}: SessionCardPaymentProps) {
  const {sdkConfig} = useAdyen();
  const hasEnded = useRef(false);

  const end = (outcome: SessionOutcome, form: CardPaymentForm) => {
    if (!hasEnded.current) {
      hasEnded.current = true;
      // The gateway has shown the result: closing as failed would show another one on Android.
      form.hide(true);
      onEnd(outcome);
    }
  };

  return (
    <CardPayment
      settings={{...sdkConfig, ...(savesCard ? {amount: {currency: 'RON', value: 0}} : PAYING_SETTINGS)}}
      source={{session}}
      startsWithCard={savesCard}
      onComplete={({resultCode = ''}, form) => end(OUTCOMES[resultCode] ?? 'failed', form)}
      onError={({errorCode}, form) => end(errorCode === CANCELLED_BY_SHOPPER ? 'cancelled' : 'failed', form)}
      BrowserForm={CardForm}
    />
  );
}
