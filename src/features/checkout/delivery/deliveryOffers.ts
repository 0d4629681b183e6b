import {isKeldaEdition} from '@/config/buildSettings';
import type {Cart, ShippingMethod} from '@/models/cart';
import type {CheckoutPaymentMethod} from '@/models/payments';
import type {Store} from '@/models/stores';
import {asList} from '@/utils/lenient';

import {paysForStoreDelivery} from '../payment/paysForStoreDelivery';

type Methods = CheckoutPaymentMethod[] | null;

/** Whether a payment method exists for store reservations. */
const getHasStoreReservation = (methods: Methods): boolean =>
  asList(methods).some(({options}) => options?.has_reserve_in_store);

type DeliveryOffers = {
  canDeliveryInternal: boolean;
  canDeliveryAbroad: boolean;
  canShipToStore: boolean;
  canReserveInStore: boolean;
  plannedShippingAvailable: boolean;
  showRegionalDelivery: boolean;
};

/** The delivery methods available for the cart. Those without a payment method are excluded. */
export function deliveryOffers(cart: Cart | null, allPaymentMethods: Methods): DeliveryOffers {
  const isInStores = asList(cart?.available_stores).length > 0;
  return {
    canDeliveryInternal: Boolean(cart?.available_online),
    canDeliveryAbroad: Boolean(cart?.available_for_abroad_delivery),
    canShipToStore: asList(allPaymentMethods).some(paysForStoreDelivery),
    canReserveInStore: isInStores && getHasStoreReservation(allPaymentMethods),
    plannedShippingAvailable: asList(cart?.planned_shipping?.additional_delivery_dates).length > 0,
    showRegionalDelivery: isKeldaEdition && Object.keys(cart?.eligible_shipping_regions ?? {}).length > 0,
  };
}

/** The delivery day that the cart has, while it is offered: it may have passed since. */
export function plannedDay(cart: Cart | null): string | null {
  const {delivery_date: day, additional_delivery_dates: offered} = cart?.planned_shipping ?? {};
  return day && offered?.includes(day) ? day : null;
}

/** Whether the cart can be picked up in a store, from its stock or after a shipment. */
export const isPickupStore = (
  store: Pick<Store, 'erp_id' | 'customer_ship_to_store'>,
  type: 'ship_to_store' | 'reservation',
  cart: Cart | null,
): boolean =>
  type === 'reservation'
    ? asList(cart?.available_stores).includes(String(store.erp_id))
    : Boolean(store.customer_ship_to_store);

/** The `erp_id` of the cart's pickup store. */
export function storeNumberOfCart(
  cart: Cart | null,
  type: 'ship_to_store' | 'reservation',
): string | undefined {
  const {shipping_method: method, shipping_address: address} = cart ?? {};
  const erpId = address?.warehouse_id ?? address?.store_location_id;
  const isOfType = (method === 'ship_to_store') === (type === 'ship_to_store');
  return isOfType && erpId ? String(erpId) : undefined;
}

/** The cart's delivery method, or null if it isn't available; undefined keeps the current choice. */
export function offeredDeliveryType(
  cart: Cart,
  allPaymentMethods: Methods,
  deliversAbroad: boolean,
): ShippingMethod | null | undefined {
  const {shipping_method: method} = cart;
  const offers = deliveryOffers(cart, allPaymentMethods);
  // While the payment methods load, the cart's method counts as available.
  const isUnknown = allPaymentMethods === null;
  if (method === 'internal' && !cart.available_online && cart.available_for_reserve_in_store) {
    return offers.canReserveInStore ? 'reservation' : undefined;
  }
  switch (method) {
    case 'internal':
      return offers.canDeliveryInternal ? method : null;
    case 'ship_to_store':
      return offers.canShipToStore || isUnknown ? method : null;
    case 'reservation':
      return offers.canReserveInStore || isUnknown ? method : null;
    case 'abroad_delivery':
      return deliversAbroad && offers.canDeliveryAbroad ? method : null;
    // In the checkout's choices these two are methods of a reservation.
    case 'reservation_with_same_day_delivery':
    case 'regional_delivery':
      return 'reservation';
    default:
      return null;
  }
}
