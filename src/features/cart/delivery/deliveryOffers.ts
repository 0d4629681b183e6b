import {isKeldaEdition} from '@/config/buildSettings';
import type {Cart, ShippingMethod} from '@/models/cart';
import type {CheckoutPaymentMethod} from '@/models/payments';
import type {Store} from '@/models/stores';
import {asList} from '@/utils/lenient';

import {paysForStoreDelivery} from '../payment/inStorePayment';

type Methods = CheckoutPaymentMethod[] | null;

/** Whether goods that are reserved in a store can be paid for. */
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

/** How this cart can reach the customer. A way for which no payment method is offered is closed. */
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

/** Whether a store can hand over this cart: from its own shelves, or once the goods were sent there. */
export const handsOver = (
  store: Pick<Store, 'erp_id' | 'customer_ship_to_store'>,
  type: 'ship_to_store' | 'reservation',
  cart: Cart | null,
): boolean =>
  type === 'reservation'
    ? asList(cart?.available_stores).includes(String(store.erp_id))
    : Boolean(store.customer_ship_to_store);

/** The `erp_id` of the store that the cart is set to for such a delivery. */
export function storeNumberOfCart(
  cart: Cart | null,
  type: 'ship_to_store' | 'reservation',
): string | undefined {
  const {shipping_method: method, shipping_address: address} = cart ?? {};
  const erpId = address?.warehouse_id ?? address?.store_location_id;
  const isOfType = (method === 'ship_to_store') === (type === 'ship_to_store');
  return isOfType && erpId ? String(erpId) : undefined;
}

/** The kind of delivery that the cart is set to, as far as it is offered; undefined leaves the choice as it is. */
export function offeredDeliveryType(
  cart: Cart,
  allPaymentMethods: Methods,
  deliversAbroad: boolean,
): ShippingMethod | null | undefined {
  const {shipping_method: method} = cart;
  const offers = deliveryOffers(cart, allPaymentMethods);
  // Until the payment methods are known, nothing speaks against what the cart is set to.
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
    // Choices know these two as ways of a reservation.
    case 'reservation_with_same_day_delivery':
    case 'regional_delivery':
      return 'reservation';
    default:
      return null;
  }
}
