import {isPaymentMethodEnabled} from '@/features/checkout/paymentWarning';
import type {CheckoutPaymentMethod, PaymentMethodData} from '@/models/payments';

import {createPaymentMethodData} from './paymentMethodData';

/** Whether a method pays for goods that are sent to a store. */
export const paysForStoreDelivery = ({options}: CheckoutPaymentMethod): boolean =>
  Boolean(options?.has_ship_to_store || options?.shipping_methods?.ship_to_store?.available);

/** The methods that are left when the goods are sent to a store; otherwise all. */
export const filterInStoreDeliveryPaymentMethods = (
  methods: CheckoutPaymentMethod[],
  inStore: boolean,
): CheckoutPaymentMethod[] => (inStore ? methods.filter(paysForStoreDelivery) : methods);

/** The first method with which this customer can pay for goods that are sent to a store. */
export function createDefaultInStorePaymentMethod(
  methods: CheckoutPaymentMethod[],
  customerType: 1 | 2 | undefined,
): PaymentMethodData | null {
  const method = methods.find(
    offered => paysForStoreDelivery(offered) && isPaymentMethodEnabled(offered, customerType),
  );
  return method ? createPaymentMethodData(method) : null;
}
