import type {PaymentOutcome} from '@/features/payment/paymentPages';
import {PaymentWebPage} from '@/features/payment/PaymentWebPage';

interface OneyPaymentFormProps {
  redirectUrl: string;
  onLeave: () => void;
  onEnd: (outcome: PaymentOutcome) => void;
}

/** The page of a payment service. Back always closes it, because its steps can't be repeated. */
export const OneyPaymentForm = ({redirectUrl, onLeave, onEnd}: OneyPaymentFormProps) => (
  <PaymentWebPage source={{uri: redirectUrl}} onBack={onLeave} onEnd={onEnd} />
);
