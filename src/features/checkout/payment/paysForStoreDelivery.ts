import type {CheckoutPaymentMethod} from '@/models/payments';

/** Whether a method pays for goods that are sent to a store. */
export const paysForStoreDelivery = ({options}: CheckoutPaymentMethod): boolean =>
  Boolean(options?.has_ship_to_store || options?.shipping_methods?.ship_to_store?.available);
