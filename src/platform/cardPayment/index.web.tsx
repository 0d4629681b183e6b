import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {
  type GatewayAnswer,
  GatewayRefusal,
  openSession,
  payInSession,
  tokenizeCard,
  sendDetails,
} from './gatewayRequests';
import {
  CANCELLED_BY_SHOPPER,
  RESULT_LOST,
  type Card,
  type CardPaymentForm,
  type CardPaymentProps,
  type CardPaymentSettings,
  type CardPaymentSource,
  type CardPaymentStage,
  type StoredCard,
} from './types';

export * from './types';

const UNREACHABLE = 'Nu am putut verifica acest card. Te rugam sa reincerci.';

/** The saved cards of a list of payment methods, as the gateway writes it. */
function storedCardsIn(source: CardPaymentSource): StoredCard[] {
  const {storedPaymentMethods = []} = ('paymentMethods' in source ? source.paymentMethods : {}) as {
    storedPaymentMethods?: (StoredCard & {type: string})[];
  };
  return storedPaymentMethods.filter(({type}) => type === 'scheme');
}

/** A small form of our own in place of the SDK's, with the same callbacks. */
export function CardPayment({
  settings,
  source,
  onSubmit,
  onAdditionalDetails,
  onComplete,
  onError,
  BrowserForm,
}: CardPaymentProps) {
  const session = 'session' in source ? source.session : undefined;
  const [isOpen, setIsOpen] = useState(!session);
  const [stage, setStage] = useState<CardPaymentStage>('card');
  const [problem, setProblem] = useState<string>();
  const [amount, setAmount] = useState<CardPaymentSettings['amount']>();
  const action = useRef<GatewayAnswer['action']>(undefined);
  /** False once the form has closed or unmounted: responses that arrive later are ignored. */
  const isAwaited = useRef(true);

  const form: CardPaymentForm = {
    handle: next => {
      action.current = next;
      setStage('confirming');
      setIsOpen(true);
    },
    hide: () => setIsOpen(false),
  };

  const fail = (errorCode: string) => onError({errorCode}, form);

  const showSession = useEffectEvent(({amount: due}: {amount?: CardPaymentSettings['amount']}) => {
    setAmount(due);
    setIsOpen(true);
  });
  const failSession = useEffectEvent(() => fail('sessionError'));
  /** The payment may still go through, but its result would come when the shopper is elsewhere. */
  const leaveSession = useEffectEvent(() => session && stage === 'paying' && fail(RESULT_LOST));
  useEffect(() => {
    isAwaited.current = true;
    if (session) {
      openSession(session).then(
        opened => isAwaited.current && showSession(opened),
        () => isAwaited.current && failSession(),
      );
    }
    return () => {
      isAwaited.current = false;
      leaveSession();
    };
  }, [session]);

  /** Shows the card's error and keeps the form open for correcting it. */
  const explain = (refusal: unknown) => {
    setProblem((refusal instanceof GatewayRefusal && refusal.message) || UNREACHABLE);
    setStage('card');
  };

  const finish = (answer: GatewayAnswer) => {
    if (answer.action) {
      form.handle(answer.action);
    } else {
      onComplete?.(answer, form);
    }
  };

  const payWith = async (card: Card, isKept: boolean) => {
    setProblem(undefined);
    setStage(session ? 'paying' : 'checking');
    try {
      const answer = await (session ? payInSession(session, card, isKept) : tokenizeCard(card, isKept));
      if (!isAwaited.current) {
        return;
      }
      if (session) {
        finish(answer);
      } else {
        setStage('paying');
        onSubmit?.(answer, form);
      }
    } catch (error) {
      if (!isAwaited.current) {
        return;
      }
      if (session && !(error instanceof GatewayRefusal)) {
        // It is unknown whether the payment has reached the gateway.
        fail(RESULT_LOST);
      } else {
        explain(error);
        setIsOpen(true);
      }
    }
  };

  const confirm = async (isAccepted: boolean) => {
    setStage('paying');
    const details = {
      paymentData: action.current?.paymentData,
      details: {confirmation: isAccepted ? 'accepted' : 'refused'},
    };
    if (!session) {
      onAdditionalDetails?.(details, form);
      return;
    }
    try {
      const answer = await sendDetails(details);
      if (isAwaited.current) {
        finish(answer);
      }
    } catch {
      if (isAwaited.current) {
        fail(RESULT_LOST);
      }
    }
  };

  const close = () => {
    setIsOpen(false);
    if (isOpen && stage !== 'paying') {
      isAwaited.current = false;
      fail(CANCELLED_BY_SHOPPER);
    }
  };

  return (
    <BrowserForm
      isOpen={isOpen}
      stage={stage}
      settings={{...settings, amount: settings.amount ?? amount}}
      storedCards={storedCardsIn(source)}
      problem={problem}
      onSubmit={(card, isKept) => void payWith(card, isKept)}
      onSubmitStored={({id}) => {
        setStage('paying');
        onSubmit?.({paymentMethod: {type: 'scheme', storedPaymentMethodId: id}}, form);
      }}
      onConfirm={isAccepted => void confirm(isAccepted)}
      onClose={close}
    />
  );
}
