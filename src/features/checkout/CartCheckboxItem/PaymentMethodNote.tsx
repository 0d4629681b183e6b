import {useSelector} from 'react-redux';

import {CreditPromo} from '@/features/credit/CreditPromo';
import {creditPromo} from '@/features/credit/creditTexts';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {getGlobalConfig} from '@/state/selectors';

import {CashOnDeliveryMethod} from '../payment/CashOnDeliveryMethod';

interface PaymentMethodNoteProps {
  method: CheckoutPaymentMethod;
  isChecked: boolean;
  customerType: 1 | 2 | undefined;
}

/** What a payment method's card says below its name: the credit's interest, the fee for cash on delivery. */
export function PaymentMethodNote({method, isChecked, customerType}: PaymentMethodNoteProps) {
  const creditSettings = useSelector(getGlobalConfig);
  if (method.code === 'cash_on_delivery') {
    return <CashOnDeliveryMethod method={method} customerType={customerType} />;
  }
  const promo = method.code === 'fintara' && !isChecked && creditPromo(method, creditSettings);
  return promo ? <CreditPromo>{promo}</CreditPromo> : null;
}
