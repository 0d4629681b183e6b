import type {CarrierOffer} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {Store} from '@/models/stores';
import {
  updateDeliveryAddress,
  updateDeliveryStore,
  updatePlannedShippingDate,
} from '@/state/cartSelection/actions';
import {store} from '@/state/store';

import {buildCartAddress, plainAddress} from './cartAddress';
import {setShippingAddressApi} from '../order/checkoutPosts';
import {updateCartDeliveryMethod, whileAddressLoads} from './deliveryChanges';
import {presentChoices} from '../model/presentCart';

// What the shopper picks within a kind of delivery. The cart hears of it at once and answers with what it costs.

const send = (address: CustomerAddress) =>
  whileAddressLoads(() => {
    const record = buildCartAddress({type: presentChoices().deliveryMethod.type, address});
    store.dispatch(updateDeliveryAddress(record));
    return setShippingAddressApi(record);
  });

/** Another address, at home or abroad. A planned day holds for it as well; a carrier is chosen anew. */
export function chooseDeliveryAddress(address: CustomerAddress) {
  const {type, address: before, plannedShippingDate} = presentChoices().deliveryMethod;
  // null for a day that was dropped: the cart may not have heard of that yet.
  const delivery_date = plannedShippingDate ?? before?.delivery_date;
  const plain = plainAddress(address);
  return send(type === 'internal' && delivery_date !== undefined ? {...plain, delivery_date} : plain);
}

export async function chooseCarrier(offer: CarrierOffer) {
  const {address} = presentChoices().deliveryMethod;
  if (address) {
    await send({...address, delivery_method_options: offer});
  }
}

/** The day on which the goods come home; null for as soon as they can. */
export function planDelivery(day: string | null) {
  const {address} = presentChoices().deliveryMethod;
  store.dispatch(updatePlannedShippingDate(day));
  if (address) {
    updateCartDeliveryMethod({...address, delivery_date: day});
  }
}

export function chooseShipToStore(chosen: Store) {
  store.dispatch(updateDeliveryStore(chosen));
  updateCartDeliveryMethod(null, chosen);
}
