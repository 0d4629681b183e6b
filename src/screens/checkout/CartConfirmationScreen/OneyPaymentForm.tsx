import type {Ref} from 'react';

import type {PaymentOutcome} from '@/features/payment/paymentPages';
import {PaymentWebPage} from '@/features/payment/PaymentWebPage';
import type {WebViewHandle} from '@/platform/webView';

interface OneyPaymentFormProps {
  redirectUrl: string;
  view: Ref<WebViewHandle>;
  onLeave: () => void;
  onEnd: (outcome: PaymentOutcome) => void;
}

/** The page of a payment service. Back always closes it, because its steps can't be repeated. */
export const OneyPaymentForm = ({redirectUrl, view, onLeave, onEnd}: OneyPaymentFormProps) => (
  <PaymentWebPage ref={view} source={{uri: redirectUrl}} onBack={onLeave} onEnd={onEnd} />
);
