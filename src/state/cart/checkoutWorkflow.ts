import {call, put, select} from 'typed-redux-saga';

import {failureMessage} from '@/gateway/failureMessage';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Cart, ShippingMethod} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';

import {updateDeliveryMethod} from '../cartSelection/actions';
import {loadingFinish} from '../general/actions';
import {logFailure} from '../logFailure';
import {getCartInfoState, getCartSelection} from '../selectors';
import {watchLatest} from '../watchLatest';
import {setCartError, type updateCartBilling, type updateCartDelivery} from './actions';
import {cartInData, changeCart} from './changeCart';
import {DELIVERY_CHANGED_TO_RESERVATION} from './deliveryChangedMessage';
import * as types from './types';

/** In the checkout these are options of a reservation. */
const WAYS_OF_RESERVATION: ShippingMethod[] = ['reservation_with_same_day_delivery', 'regional_delivery'];

const postAddress = (address: CustomerAddress) =>
  changeCart(() => orvikAxiosInstance.post<{data: Cart}>('/checkout/cart/address', address), cartInData);

function* reportCartError(error: unknown) {
  logFailure('The cart refused the change', error);
  yield* put(setCartError(failureMessage(error) ?? null));
  yield* put(loadingFinish());
}

export function* updateDeliveryCart({delivery, deliveryType}: ReturnType<typeof updateCartDelivery>) {
  try {
    const {type: chosen} = (yield* select(getCartSelection)).deliveryMethod;
    yield* call(postAddress, delivery);
    const method = (yield* select(getCartInfoState)).cart?.shipping_method;
    // Keeps a delivery method that was selected while the request was pending.
    if (method && (yield* select(getCartSelection)).deliveryMethod.type === chosen) {
      if (deliveryType === 'ship_to_store' && method === 'reservation') {
        yield* put(setCartError(DELIVERY_CHANGED_TO_RESERVATION));
      }
      yield* put(updateDeliveryMethod(WAYS_OF_RESERVATION.includes(method) ? 'reservation' : method));
    }
    yield* put(loadingFinish());
  } catch (error) {
    yield* reportCartError(error);
  }
}

export function* updateBillingCart({billing}: ReturnType<typeof updateCartBilling>) {
  try {
    yield* call(postAddress, billing);
    yield* put(loadingFinish());
  } catch (error) {
    yield* reportCartError(error);
  }
}

export const updateCartDeliveryStart = watchLatest(types.UPDATE_CART_DELIVERY, updateDeliveryCart);
export const updateCartBillingStart = watchLatest(types.UPDATE_CART_BILLING, updateBillingCart);
