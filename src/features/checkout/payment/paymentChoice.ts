import type {Cart, ShippingMethod} from '@/models/cart';
import type {CheckoutPaymentMethod, OneyPlan, PaymentMethodData} from '@/models/payments';

import {createPaymentMethodData} from './paymentMethodData';

type Options = NonNullable<CheckoutPaymentMethod['options']>;

const OFFERED: Partial<Record<ShippingMethod, (options: Options) => boolean | undefined>> = {
  reservation: options => options.has_reserve_in_store,
  reservation_with_same_day_delivery: options => options.has_reserve_in_store_same_day,
  regional_delivery: options => options.has_regional_delivery,
  ship_to_store: options => options.has_ship_to_store,
  abroad_delivery: options => options.has_abroad_delivery,
};

/** The payment methods for a delivery method; undefined while none is chosen. */
export function methodsFor(
  methods: CheckoutPaymentMethod[],
  type: ShippingMethod | null,
): CheckoutPaymentMethod[] | undefined {
  if (type === 'internal') {
    return methods.filter(({code}) => code !== 'pay_in_store_reservation');
  }
  const isOffered = type && OFFERED[type];
  return isOffered ? methods.filter(({options}) => Boolean(options && isOffered(options))) : undefined;
}

const hasFormData = ({form_data}: Pick<PaymentMethodData, 'form_data'>) =>
  Object.keys(form_data ?? {}).length > 0;

/** The cart's payment method in the format of a selected one, with the data that the backend has stored for it. */
export const recordedPayment = (method: NonNullable<Cart['payment_method']>): PaymentMethodData =>
  hasFormData(method)
    ? {payment_code: method.payment_code, form_data: method.form_data}
    : createPaymentMethodData(method);

/** The selected Oney plan, with the instalments of the cart's present total. */
export function selectedPlan(
  {options}: CheckoutPaymentMethod,
  {form_data}: Pick<PaymentMethodData, 'form_data'>,
): OneyPlan | undefined {
  const {installments_no: selected} = (form_data ?? {}) as Partial<OneyPlan>;
  const plans = (options?.installments ?? []) as OneyPlan[];
  return plans.find(({installments_no}) => String(installments_no) === String(selected));
}

/** The default, before the customer has chosen: payment by card. */
const isUntouched = (choice: PaymentMethodData) => choice.payment_code === 'payu_cc' && !hasFormData(choice);

/**
 * The selected method once the offered ones have loaded. What the customer has selected is kept, with all that was
 * typed for it, if it is still offered. If nothing was selected yet, it is the cart's method.
 */
export function choiceAmong(
  offered: CheckoutPaymentMethod[],
  choice: PaymentMethodData | null,
  ofCart: Cart['payment_method'],
): PaymentMethodData | null {
  const isOffered = (paymentCode: string) => offered.some(({code}) => code === paymentCode);
  if (choice && isUntouched(choice) && ofCart && isOffered(ofCart.payment_code)) {
    return recordedPayment(ofCart);
  }
  return choice && isOffered(choice.payment_code) ? choice : null;
}
