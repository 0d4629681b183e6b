import {CustomerTypeEnum} from '@/constants/enums';
import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import {setShippingAddressApi} from '@/features/checkout/checkoutPosts';
import {addressesInCounties} from '@/features/checkout/delivery/cartAddress';
import type {CustomerAddress} from '@/models/customer';
import type {Store} from '@/models/stores';
import {updateDeliveryStore, updateReserveInStoreOptions} from '@/state/cartSelection/actions';
import {getAddressesState} from '@/state/selectors';
import {store} from '@/state/store';

import {createPayloadAddress, updateCartDeliveryMethod, whileAddressLoads} from './deliveryChanges';

/** Pickup in the store, or delivery by the store's own van. */
type ReservationWay = 'pickUp' | 'regional_delivery';

/** Codes of the counties in a store's delivery area. */
export const servedCounties = (from: Store): string[] =>
  currentCart()?.eligible_shipping_regions?.[from.erp_id] ?? [];

/** Saved addresses in the store's delivery area. Companies are excluded. */
export const addressesServedBy = (from: Store, saved: CustomerAddress[]): CustomerAddress[] =>
  addressesInCounties(saved, servedCounties(from)).filter(
    ({customer_type}) => customer_type === CustomerTypeEnum.individual,
  );

async function deliverFrom(from: Store, address: CustomerAddress | undefined) {
  const {reserveInStoreOptions: before} = currentChoices().deliveryMethod;
  store.dispatch(updateReserveInStoreOptions({...before, type: 'regional_delivery', address}));
  if (address) {
    const record = createPayloadAddress(address, from, 'regional_delivery');
    await whileAddressLoads(() => setShippingAddressApi(record));
  }
}

/** Reserves the cart in a store. The current address is kept if it is in the store's delivery area. */
export async function reserve(from: Store, way: ReservationWay) {
  const {reserveInStoreOptions: before} = currentChoices().deliveryMethod;
  store.dispatch(updateDeliveryStore(from));
  if (way === 'pickUp') {
    store.dispatch(updateReserveInStoreOptions({...before, type: way}));
    updateCartDeliveryMethod(null, from);
    return;
  }
  const [kept] = before?.address ? addressesInCounties([before.address], servedCounties(from)) : [];
  await deliverFrom(from, kept ?? addressesServedBy(from, getAddressesState(store.getState())).at(0));
}

/** Sets the address for delivery by the store. */
export async function chooseRegionalAddress(address: CustomerAddress) {
  const {store: from} = currentChoices().deliveryMethod;
  if (from) {
    await deliverFrom(from, address);
  }
}
