import {t} from '@/i18n';
import type {CheckoutPaymentMethod} from '@/models/payments';

import {CartPaymentInfo} from './CartPaymentInfo';
import {getPaymentMethodWarningByCustomerType} from './paymentWarning';

interface CashOnDeliveryMethodProps {
  method: CheckoutPaymentMethod;
  customerType: 1 | 2 | undefined;
}

/** The fee for cash on delivery, or why it isn't available to this customer. */
export function CashOnDeliveryMethod({method, customerType}: CashOnDeliveryMethodProps) {
  const warning = getPaymentMethodWarningByCustomerType(method, customerType);
  return warning ? (
    <CartPaymentInfo info={warning} />
  ) : (
    <CartPaymentInfo info={t('basket:taxPaymentValue')} tax={method.additional_data?.payment_tax_total} />
  );
}
