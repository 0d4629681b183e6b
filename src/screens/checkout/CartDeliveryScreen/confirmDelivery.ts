import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import {setShippingAddressApi} from '@/features/checkout/checkoutPosts';
import {buildCartAddress} from '@/features/checkout/delivery/cartAddress';
import {currentDelivery, currentOffers} from '@/features/checkout/delivery/chosenDelivery';
import {updateDeliveryAddress, updatePlannedShippingDate} from '@/state/cartSelection/actions';
import {store} from '@/state/store';
import {eventParams} from '@/tracking/eventParams';
import {trackAddShippingInfo} from '@/tracking/tracking';

/** A planned day applies only to home deliveries, and only while the cart offers days. */
function settlePlannedDay() {
  const {type, address, plannedShippingDate} = currentChoices().deliveryMethod;
  const isOffered = type === 'internal' && currentOffers().plannedShippingAvailable;
  const day = isOffered ? plannedShippingDate : null;
  store.dispatch(updatePlannedShippingDate(day));
  // The cart of a consultant can still have the previous client's day.
  const planned = address?.delivery_date ?? currentCart()?.planned_shipping?.delivery_date ?? null;
  if (address && planned !== day) {
    store.dispatch(updateDeliveryAddress({...address, delivery_date: day}));
  }
}

/** Saves the delivery when the shopper continues. Resolves with whether it succeeded; failures are shown. */
export async function confirmDelivery(): Promise<boolean> {
  settlePlannedDay();
  const cart = await setShippingAddressApi(buildCartAddress(currentDelivery()));
  if (cart) {
    trackAddShippingInfo(cart, eventParams(null, 'checkout'));
  }
  return cart !== undefined;
}
