import {currentChoices} from '@/features/cart/model/currentCart';
import {setShippingAddressApi} from '@/features/checkout/checkoutPosts';
import {buildCartAddress, plainAddress} from '@/features/checkout/delivery/cartAddress';
import type {CarrierOffer} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {Store} from '@/models/stores';
import {
  updateDeliveryAddress,
  updateDeliveryStore,
  updatePlannedShippingDate,
} from '@/state/cartSelection/actions';
import {store} from '@/state/store';

import {updateCartDeliveryMethod, whileAddressLoads} from './deliveryChanges';

// Choices within a delivery method. Each is sent to the cart at once, whose response contains the new costs.

const send = (address: CustomerAddress) =>
  whileAddressLoads(() => {
    const record = buildCartAddress({type: currentChoices().deliveryMethod.type, address});
    store.dispatch(updateDeliveryAddress(record));
    return setShippingAddressApi(record);
  });

/** Sets another address, in Romania or abroad. A planned day is kept, the carrier is reset. */
export function chooseDeliveryAddress(address: CustomerAddress) {
  const {type, address: before, plannedShippingDate} = currentChoices().deliveryMethod;
  // null for a day that was deselected, because the cart in the store may still contain it.
  const delivery_date = plannedShippingDate ?? before?.delivery_date;
  const plain = plainAddress(address);
  return send(type === 'internal' && delivery_date !== undefined ? {...plain, delivery_date} : plain);
}

export async function chooseCarrier(offer: CarrierOffer) {
  const {address} = currentChoices().deliveryMethod;
  if (address) {
    await send({...address, delivery_method_options: offer});
  }
}

/** Sets the day of a home delivery; null for the earliest possible. */
export function planDelivery(day: string | null) {
  const {address} = currentChoices().deliveryMethod;
  store.dispatch(updatePlannedShippingDate(day));
  if (address) {
    updateCartDeliveryMethod({...address, delivery_date: day});
  }
}

export function chooseShipToStore(chosen: Store) {
  store.dispatch(updateDeliveryStore(chosen));
  updateCartDeliveryMethod(null, chosen);
}
