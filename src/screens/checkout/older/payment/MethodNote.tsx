import {useSelector} from 'react-redux';

import {paymentsCode} from '@/constants/payments';
import {CashOnDeliveryMethod} from '@/features/checkout/payment/CashOnDeliveryMethod';
import {isPaymentMethodEnabled} from '@/features/checkout/payment/paymentWarning';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {getCartInfoState} from '@/state/selectors';
import {toBani} from '@/utils/prices';

import {CreditLabel} from '../credit/CreditLabel';

interface MethodNoteProps {
  method: CheckoutPaymentMethod;
  isChecked: boolean;
}

/** Below a method's name: the fee for cash on delivery, the interest of a credit that isn't selected. */
export function MethodNote({method, isChecked}: MethodNoteProps) {
  const customerType = useSelector(getCartInfoState).cart?.billing_address?.customer_type;
  if (method.code === paymentsCode.cash_on_delivery) {
    const hasFee = toBani(method.additional_data?.payment_tax_total) > 0;
    return hasFee || !isPaymentMethodEnabled(method, customerType) ? (
      <CashOnDeliveryMethod method={method} customerType={customerType} />
    ) : null;
  }
  return method.code === paymentsCode.fintara && !isChecked ? <CreditLabel method={method} /> : null;
}
