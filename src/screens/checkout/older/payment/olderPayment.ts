import {paymentsCode} from '@/constants/payments';
import {filterInStoreDeliveryPaymentMethods} from '@/features/cart/payment/inStorePayment';
import {methodsFor} from '@/features/cart/payment/paymentChoice';
import {createPaymentMethodData} from '@/features/cart/payment/paymentMethodData';
import {isPaymentMethodEnabled} from '@/features/checkout/paymentWarning';
import type {Cart} from '@/models/cart';
import type {CheckoutPaymentMethod, PaymentMethodData} from '@/models/payments';

type Methods = readonly CheckoutPaymentMethod[];

/** The methods that pay for the cart's delivery, with the loyalty points beside the credit of the same bank. */
export function shownMethods(methods: CheckoutPaymentMethod[], cart: Cart | null): Methods {
  const isToStore = Boolean(cart?.shipping_address?.store_location_id);
  const fitting = isToStore
    ? filterInStoreDeliveryPaymentMethods(methods, true)
    : // Without those for reservations, which this checkout doesn't make.
      methodsFor(methods, 'internal');
  const shown = fitting?.length ? fitting : methods;
  const points = shown.find(({code}) => code === paymentsCode.ipay);
  const place = shown.findIndex(({code}) => code === paymentsCode.fintara);
  if (!points || place < 0) {
    return shown;
  }
  const others = shown.filter(method => method !== points);
  return [...others.slice(0, place), points, ...others.slice(place)];
}

/** What the cart is paid with so far. */
export function paymentOfCart({payment_method: method}: Cart): PaymentMethodData | undefined {
  const {payment_code, form_data = {}} = method ?? {};
  return payment_code && Object.keys(form_data).length > 0
    ? {payment_code, form_data}
    : method
      ? createPaymentMethodData(method)
      : undefined;
}

/** A method that has just been ticked. Instalments begin with the first plan. */
export const freshPayment = (method: CheckoutPaymentMethod): PaymentMethodData =>
  createPaymentMethodData(method, method.options?.installments?.[0]);

/** The choice as far as it is offered to this customer; otherwise the first method that is. */
export function offeredPayment(
  shown: Methods,
  choice: PaymentMethodData | undefined,
  customerType: 1 | 2 | undefined,
): PaymentMethodData | undefined {
  const open = shown.filter(method => isPaymentMethodEnabled(method, customerType));
  const [first] = open;
  return open.some(({code}) => code === choice?.payment_code) ? choice : first && freshPayment(first);
}
