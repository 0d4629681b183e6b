import {useState} from 'react';
import {useSelector} from 'react-redux';

import {recordedPayment} from '@/features/checkout/payment/paymentChoice';
import type {PaymentMethodData} from '@/models/payments';
import {getCartInfoState} from '@/state/selectors';

import {useCartMethods} from '../useCartMethods';
import {isUnfinished, offeredPayment, shownMethods} from './olderPayment';

interface Choice {
  payment: PaymentMethodData;
  /** Whether everything that the method requires is filled in. */
  isComplete: boolean;
}

/** The payment that the shopper is choosing, initially the cart's own. */
export function usePayment() {
  const {cart} = useSelector(getCartInfoState);
  const {methods, hasFailed, reload} = useCartMethods();
  const [choice, setChoice] = useState<Choice>();
  const shown = methods ? shownMethods(methods, cart) : undefined;

  const recorded = cart?.payment_method;
  const wanted = choice?.payment ?? (recorded ? recordedPayment(recorded) : undefined);
  const payment = shown && offeredPayment(shown, wanted, cart?.billing_address?.customer_type);

  return {
    methods: shown,
    hasFailed,
    reload,
    /** What the shopper has chosen here. */
    choice,
    payment,
    /** `payment` is what the cart has stored from an earlier choice. */
    isRecorded: !choice && payment !== undefined && payment.form_data === recorded?.form_data,
    isComplete:
      choice && payment === choice.payment
        ? choice.isComplete
        : payment !== undefined && !isUnfinished(payment, shown ?? []),
    choose: (chosen: PaymentMethodData, isComplete = true) => setChoice({payment: chosen, isComplete}),
    /** Returns to the cart's own method. */
    forget: () => setChoice(undefined),
  };
}

export type OlderPayment = ReturnType<typeof usePayment>;
