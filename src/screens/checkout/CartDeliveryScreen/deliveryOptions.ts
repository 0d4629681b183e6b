import {addressesInCounties} from '@/features/checkout/delivery/cartAddress';
import {deliveryOffers, isPickupStore} from '@/features/checkout/delivery/deliveryOffers';
import {t} from '@/i18n';
import type {Cart} from '@/models/cart';
import type {CartSelection} from '@/state/cartSelection/types';

export type DeliveryType = 'internal' | 'abroad_delivery' | 'ship_to_store' | 'reservation';

export type DeliveryOption = {type: DeliveryType; name: string; isDisabled: boolean};

/** The cards of the delivery step, from top to bottom. */
export function deliveryOptions(
  {
    canDeliveryInternal,
    canDeliveryAbroad,
    canShipToStore,
    canReserveInStore,
    showRegionalDelivery,
  }: ReturnType<typeof deliveryOffers>,
  deliversAbroad: boolean,
): DeliveryOption[] {
  const reservationName = showRegionalDelivery
    ? t('basket:checkout:newDelivery:reserveInStoreAndRegionalDelivery')
    : t('basket:checkout:newDelivery:reserveInStore');
  const abroad = {
    type: 'abroad_delivery',
    name: t('basket:checkout:newDelivery:abroad'),
    isDisabled: !canDeliveryAbroad,
  } as const;
  return [
    {type: 'internal', name: t('basket:checkout:newDelivery:home'), isDisabled: !canDeliveryInternal},
    ...(deliversAbroad ? [abroad] : []),
    {type: 'ship_to_store', name: t('basket:checkout:newDelivery:inStore'), isDisabled: !canShipToStore},
    {type: 'reservation', name: reservationName, isDisabled: !canReserveInStore},
  ];
}

/** Whether all required options of a delivery method are selected. */
export function isDeliveryComplete(
  {type, address, store, reserveInStoreOptions}: CartSelection['deliveryMethod'],
  cart: Cart | null,
): boolean {
  switch (type) {
    case 'internal':
      return Boolean(address?.first_name);
    case 'abroad_delivery':
      return Boolean(address?.zip_code && address.delivery_method_options);
    case 'ship_to_store':
      return store !== null && isPickupStore(store, type, cart);
    case 'reservation': {
      if (!store || !isPickupStore(store, type, cart)) {
        return false;
      }
      const {type: way = 'pickUp', address: regional} = reserveInStoreOptions ?? {};
      const counties = cart?.eligible_shipping_regions?.[store.erp_id] ?? [];
      // An older cart can contain same-day delivery, which isn't offered, or an address that the store no longer serves.
      return (
        way === 'pickUp' ||
        (way === 'regional_delivery' && !!regional && addressesInCounties([regional], counties).length > 0)
      );
    }
    default:
      return false;
  }
}
