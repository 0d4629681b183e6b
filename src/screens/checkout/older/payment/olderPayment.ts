import {paymentsCode} from '@/constants/payments';
import {methodsFor, selectedPlan} from '@/features/checkout/payment/paymentChoice';
import {createOney, createPaymentMethodData} from '@/features/checkout/payment/paymentMethodData';
import {isPaymentMethodEnabled} from '@/features/checkout/payment/paymentWarning';
import {paysForStoreDelivery} from '@/features/checkout/payment/paysForStoreDelivery';
import type {Cart} from '@/models/cart';
import type {CheckoutPaymentMethod, PaymentMethodData} from '@/models/payments';

type Methods = readonly CheckoutPaymentMethod[];

/** The methods that pay for goods that are sent to a store. */
export const filterInStoreDeliveryPaymentMethods = (methods: Methods | null): CheckoutPaymentMethod[] =>
  methods?.filter(paysForStoreDelivery) ?? [];

/** The methods that pay for the cart's delivery, with the loyalty points beside the credit of the same bank. */
export function shownMethods(methods: CheckoutPaymentMethod[], cart: Cart | null): Methods {
  const method = cart?.shipping_method;
  const inStore = cart?.shipping_address?.store_location_id
    ? filterInStoreDeliveryPaymentMethods(methods)
    : [];
  const fitting = methodsFor(methods, method ?? 'internal') ?? [];
  // A store that has the goods in stock reserves them, so nothing is delivered there.
  const preferred = method === 'reservation' ? [fitting, inStore] : [inStore, fitting];
  const shown = preferred.find(({length}) => length > 0) ?? methods;
  const points = shown.find(({code}) => code === paymentsCode.ipay);
  const place = shown.findIndex(({code}) => code === paymentsCode.fintara);
  if (!points || place < 0) {
    return shown;
  }
  const others = shown.filter(method => method !== points);
  return [...others.slice(0, place), points, ...others.slice(place)];
}

/** The initial choice for a method that was just selected, with its first instalment plan if it has any. */
export const freshPayment = (method: CheckoutPaymentMethod): PaymentMethodData =>
  createPaymentMethodData(method, method.options?.installments?.[0]);

/** The first method with which this customer can pay for goods that are sent to a store. */
export function createDefaultInStorePaymentMethod(
  methods: Methods | null,
  customerType: 1 | 2 | undefined,
): PaymentMethodData | null {
  const method = filterInStoreDeliveryPaymentMethods(methods).find(offered =>
    isPaymentMethodEnabled(offered, customerType),
  );
  return method ? freshPayment(method) : null;
}

/** The choice if this customer can pay with it, else the first method that is possible. */
export function offeredPayment(
  shown: Methods,
  choice: PaymentMethodData | undefined,
  customerType: 1 | 2 | undefined,
): PaymentMethodData | undefined {
  const open = shown.filter(method => isPaymentMethodEnabled(method, customerType));
  const [first] = open;
  const method = open.find(({code}) => code === choice?.payment_code);
  if (!choice || !method) {
    return first && freshPayment(first);
  }
  return method.code === paymentsCode.oney_facilypay ? createOney(selectedPlan(method, choice)) : choice;
}

/** Whether the method's application has to be filled in first, or one of its plans selected. */
export const isUnfinished = ({payment_code, form_data}: PaymentMethodData, shown: Methods): boolean =>
  payment_code === paymentsCode.fintara ||
  (payment_code === paymentsCode.oney_facilypay &&
    Object.keys(form_data ?? {}).length === 0 &&
    shown.some(({code, options}) => code === payment_code && Boolean(options?.installments?.length)));
