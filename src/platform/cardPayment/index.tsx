import {
  AdyenCheckout,
  type AdyenComponent,
  AdyenDropIn,
  type PaymentAction,
  type PaymentMethodsResponse,
  useAdyenCheckout,
} from '@adyen/react-native';
import {useEffect, useEffectEvent, useLayoutEffect, useRef} from 'react';
import {AppRegistry, Platform} from 'react-native';

import type {CardPaymentForm, CardPaymentProps} from './types';

export * from './types';

/** The SDK throws while it draws when it gets any other key. */
const CLIENT_KEY = /^(test|live)_[a-zA-Z0-9]{8,128}$/;

const nothingToHide: CardPaymentForm = {handle: () => undefined, hide: () => undefined};

/**
 * The SDK has one form, which lies above the app and would outlive the screen that opened it. On Android the app can
 * crash when one is hidden that isn't open.
 */
let isFormOpen = false;
let endFormTask: () => void = () => undefined;

function noteClosedForm() {
  isFormOpen = false;
  endFormTask();
}

/**
 * Android stops the timers of an app that something lies above, and with them the app would wait for an order's answer
 * for ever. They go on while a task runs: the SDK starts this one with each form.
 */
AppRegistry.registerHeadlessTask('ADYEN_DROPIN_TASK', () => async () => {
  if (isFormOpen) {
    await new Promise<void>(resolve => (endFormTask = resolve));
  }
});

const formOf = (component: AdyenComponent): CardPaymentForm => ({
  // Actions are always for the drop-in, which also shows the fields of a single card.
  handle: action => AdyenDropIn.handle(action as PaymentAction),
  hide: isSuccess => {
    if (isFormOpen) {
      noteClosedForm();
      component.hide(isSuccess);
    }
  },
});

function openForm(open: () => void): boolean {
  try {
    open();
    isFormOpen = true;
  } catch {
    isFormOpen = false;
  }
  return isFormOpen;
}

const closeForm = () => formOf(AdyenDropIn).hide(false);

/** On Android the form closes before it reports an error, unless it was given an action that it can't read. */
function noteError({errorCode}: {errorCode: string}) {
  if (Platform.OS === 'android' && errorCode !== 'invalidAction') {
    noteClosedForm();
  }
}

/** Opens the form once the SDK knows the payment methods, which a session has to load first. */
function FormStarter({startsWithCard, onFailure}: {startsWithCard: boolean; onFailure: () => void}) {
  const {start, isReady, paymentMethods} = useAdyenCheckout();
  const hasStarted = useRef(false);

  const open = useEffectEvent(() => {
    if (hasStarted.current) {
      return;
    }
    hasStarted.current = true;
    const offersCard = paymentMethods?.paymentMethods?.some(({type}) => type === 'scheme');
    if (!openForm(() => start(startsWithCard && offersCard ? 'scheme' : 'dropIn'))) {
      onFailure();
    }
  });
  useEffect(() => {
    if (isReady) {
      open();
    }
  }, [isReady]);
  // A layout effect, because the SDK closes the form too when it unmounts, but as if the payment had gone through.
  useLayoutEffect(() => closeForm, []);
  return null;
}

function KeylessPayment({onError}: Pick<CardPaymentProps, 'onError'>) {
  const report = useEffectEvent(() => onError({errorCode: 'noClientKey'}, nothingToHide));
  useEffect(() => report(), []);
  return null;
}

export function CardPayment({
  settings,
  source,
  startsWithCard = false,
  onSubmit,
  onAdditionalDetails,
  onComplete,
  onError,
}: CardPaymentProps) {
  if (!CLIENT_KEY.test(settings.clientKey)) {
    return <KeylessPayment onError={onError} />;
  }
  return (
    <AdyenCheckout
      config={{...settings, environment: settings.environment === 'live' ? 'live-eu' : 'test'}}
      {...('session' in source
        ? {session: source.session}
        : {paymentMethods: source.paymentMethods as PaymentMethodsResponse})}
      onSubmit={(data, component) => onSubmit?.(data, formOf(component))}
      onAdditionalDetails={(details, component) => onAdditionalDetails?.(details, formOf(component))}
      onComplete={(result, component) => onComplete?.(result, formOf(component))}
      onError={(error, component) => {
        noteError(error);
        onError(error, formOf(component));
      }}
    >
      <FormStarter
        startsWithCard={startsWithCard}
        onFailure={() => onError({errorCode: 'invalidPaymentMethods'}, nothingToHide)}
      />
    </AdyenCheckout>
  );
}
