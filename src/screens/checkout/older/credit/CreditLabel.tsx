import {useSelector} from 'react-redux';

import {CartPaymentInfo} from '@/features/checkout/payment/CartPaymentInfo';
import {creditPromo} from '@/features/credit/creditTexts';
import {t} from '@/i18n';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {getGlobalConfig} from '@/state/selectors';

/** The credit's interest rate, if the shop's settings have a text about it. */
export function CreditLabel({method}: {method: CheckoutPaymentMethod}) {
  const label = creditPromo(method, useSelector(getGlobalConfig));
  const promo = t('product:funding:fintara:promo').toUpperCase();
  return label === undefined ? null : <CartPaymentInfo promo={`${promo}:`} info={label} />;
}
