import {AddressTypeEnum} from '@/constants/enums';
import {hasPlace, plainAddress} from '@/features/checkout/delivery/cartAddress';
import {plannedDay} from '@/features/checkout/delivery/deliveryOffers';
import type {Cart} from '@/models/cart';
import type {Id} from '@/models/common';
import type {CustomerAddress} from '@/models/customer';

import {fromCart} from '../addresses/fromCart';

export type DeliveryType = 'sameAsBilling' | 'otherAddress' | 'store';

export interface DeliveryChoice {
  type: DeliveryType;
  address?: CustomerAddress;
  /** The store's `erp_id`: the list of stores may not be loaded yet. */
  storeId?: Id;
  /** The planned delivery day, if there is one. */
  day: string | null;
}

type Addresses = readonly CustomerAddress[];

const savedForDeliveries = (saved: Addresses) =>
  saved.find(({default_shipping}) => default_shipping === true);

/** The delivery that is saved in the cart. */
export function deliveryOfCart(cart: Cart): DeliveryChoice {
  const {shipping_address: address} = cart;
  const day = plannedDay(cart);
  if (address?.store_location_id) {
    return {type: 'store', storeId: address.store_location_id, day};
  }
  return {
    type: address?.same_as_shipping === false ? 'otherAddress' : 'sameAsBilling',
    address: hasPlace(address) ? fromCart(address, cart) : undefined,
    day,
  };
}

/** The delivery step's initial choice: the billing address, which was confirmed in the step before. */
export function firstDelivery(cart: Cart | null, saved: Addresses): DeliveryChoice {
  const {storeId, address, day} = cart ? deliveryOfCart(cart) : {day: null};
  if (cart && hasPlace(cart.billing_address)) {
    return {type: 'sameAsBilling', address: fromCart(cart.billing_address, cart), day};
  }
  return storeId
    ? {type: 'store', storeId, day}
    : {type: 'sameAsBilling', address: address ?? savedForDeliveries(saved), day};
}

/** The choice after another method is pressed. `remembered`: the other address that was selected before the store. */
export function withType(
  choice: DeliveryChoice,
  type: DeliveryType,
  {cart, saved, remembered}: {cart: Cart | null; saved: Addresses; remembered: CustomerAddress | undefined},
): DeliveryChoice {
  const billing = cart && hasPlace(cart.billing_address) ? fromCart(cart.billing_address, cart) : undefined;
  switch (type) {
    case 'sameAsBilling':
      return {
        ...choice,
        type,
        // Guests may have nothing but the address that they have just typed.
        address: remembered ?? savedForDeliveries(saved) ?? billing ?? choice.address,
      };
    case 'otherAddress':
      return {...choice, type, address: billing ? {...billing, same_as_shipping: false} : choice.address};
    case 'store':
      return {...choice, type, address: undefined};
  }
}

export const offersDays = (cart: Cart | null): boolean =>
  Boolean(cart?.planned_shipping?.additional_delivery_dates?.length);

/** The address to post; undefined while no address or store is selected. */
export function deliveryRecord(
  {type, address, storeId, day}: DeliveryChoice,
  cart: Cart | null,
): CustomerAddress | undefined {
  const record = {
    address_type: AddressTypeEnum.delivery_address,
    country_code: 'RO',
    default_billing: false,
    default_shipping: false,
  } as const;
  if (type === 'store') {
    const billing = cart?.billing_address ? fromCart(cart.billing_address, cart) : {};
    return storeId === undefined
      ? undefined
      : {...billing, ...record, store_location_id: storeId, same_as_shipping: false};
  }
  return (
    address && {
      ...plainAddress(address),
      ...record,
      ...((day || type === 'otherAddress') && {same_as_shipping: false}),
      // Without an explicit null the backend keeps the day that was planned before.
      ...(offersDays(cart) && {delivery_date: day}),
    }
  );
}
