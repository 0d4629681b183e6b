import {AddressTypeEnum, CustomerTypeEnum} from '@/constants/enums';
import type {ShippingMethod} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {Store} from '@/models/stores';
import type {ReserveInStoreOptions} from '@/state/cartSelection/types';
import {countyCode} from '@/utils/places';

type Address = CustomerAddress | null | undefined;

const DELIVERY = {address_type: AddressTypeEnum.delivery_address} as const;

export type Delivery = {
  type: ShippingMethod | null;
  address?: Address;
  store?: Store | null;
  reserveInStoreOptions?: ReserveInStoreOptions | null;
};

/** The address without the fields that the cart adds for a delivery method. */
export function plainAddress(address: CustomerAddress): CustomerAddress {
  const {
    store_location_id,
    warehouse_id,
    same_day,
    full_name,
    delivery_method,
    delivery_method_options,
    ...plain
  } = address;
  return plain;
}

/** Empty records don't replace an address. */
export const hasPlace = (address: Address): address is CustomerAddress =>
  Boolean(address?.street || address?.city);

/** Whether the address is the customer's own, and not that of a store pickup or store delivery. */
export const isHomeAddress = (address: Address): address is CustomerAddress =>
  hasPlace(address) && !address.store_location_id && !address.warehouse_id;

export const isRomanian = (address: Address): boolean => (address?.country_code ?? 'RO') === 'RO';

/** The request body that sets the cart's delivery. Without further data it contains only the `address_type`. */
export function buildCartAddress({type, address, store, reserveInStoreOptions}: Delivery): CustomerAddress {
  const inStore = store && {...DELIVERY, same_as_shipping: false, store_location_id: store.erp_id};
  switch (type) {
    case 'internal':
      return address ? {...plainAddress(address), same_as_shipping: true, ...DELIVERY} : DELIVERY;
    case 'abroad_delivery': {
      const options = address?.delivery_method_options;
      return address
        ? {
            ...plainAddress(address),
            same_as_shipping: true,
            ...DELIVERY,
            delivery_method: type,
            ...(options && {delivery_method_options: options}),
          }
        : DELIVERY;
    }
    case 'ship_to_store':
      return inStore ?? DELIVERY;
    case 'reservation':
      return inStore
        ? {...inStore, customer_type: CustomerTypeEnum.individual, ...sameDayDelivery(reserveInStoreOptions)}
        : DELIVERY;
    case 'regional_delivery':
      return address && store
        ? {...plainAddress(address), same_as_shipping: true, ...DELIVERY, warehouse_id: store.erp_id}
        : DELIVERY;
    default:
      return DELIVERY;
  }
}

function sameDayDelivery(reservation: ReserveInStoreOptions | null | undefined): CustomerAddress {
  if (reservation?.type === 'pickUp') {
    return {same_day: false};
  }
  if (reservation?.type !== 'delivery' || !reservation.options) {
    return {};
  }
  const {city, full_name, region, street, telephone} = reservation.options;
  return {same_day: true, city, full_name, region, street, telephone};
}

/** The preselected saved address: the default one for deliveries, else the first of a person. */
export const defaultRoAddress = (addresses: CustomerAddress[]): CustomerAddress | undefined => {
  const inRomania = addresses.filter(({country_code}) => country_code === 'RO');
  return (
    inRomania.find(({default_shipping}) => default_shipping) ??
    inRomania.find(({customer_type}) => customer_type === CustomerTypeEnum.individual)
  );
};

export const defaultAddressAbroad = (addresses: CustomerAddress[]): CustomerAddress | undefined =>
  addresses.find(
    address =>
      !isRomanian(address) &&
      address.default_shipping &&
      address.customer_type === CustomerTypeEnum.individual,
  );

export const addressesInCounties = (addresses: CustomerAddress[], countyCodes: string[]): CustomerAddress[] =>
  addresses.filter(({region}) => countyCodes.includes(countyCode(region) ?? ''));
