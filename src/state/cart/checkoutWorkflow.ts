import {call, put, select} from 'typed-redux-saga';

import {failureMessage} from '@/gateway/failureMessage';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Cart, ShippingMethod} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {PaymentMethodData} from '@/models/payments';

import {getAddressesStart} from '../addresses/actions';
import {updateDeliveryMethod} from '../cartSelection/actions';
import {loadingFinish} from '../general/actions';
import {logFailure} from '../logFailure';
import {getCartInfoState, getCartSelection} from '../selectors';
import {watchLatest} from '../watchLatest';
import {clearCartError, setCartError, updateCartStart} from './actions';
import type * as actions from './actions';
import {cartInData, changeCart} from './changeCart';
import {DELIVERY_CHANGED_TO_RESERVATION} from './deliveryChangedMessage';
import * as types from './types';

/** The checkout offers these within a reservation. */
const WAYS_OF_RESERVATION: ShippingMethod[] = ['reservation_with_same_day_delivery', 'regional_delivery'];

const postAddress = (address: CustomerAddress) =>
  changeCart(() => orvikAxiosInstance.post<{data: Cart}>('/checkout/cart/address', address), cartInData);
const postPaymentMethod = (payment: PaymentMethodData) =>
  changeCart(
    () => orvikAxiosInstance.post<{data: Cart}>('/checkout/cart/paymentMethod', payment),
    cartInData,
  );

function* reportCartError(error: unknown) {
  logFailure('The cart refused the change', error);
  yield* put(setCartError(failureMessage(error) ?? null));
  yield* put(loadingFinish());
}

export function* addPaymentMethod({payload}: ReturnType<typeof actions.addPaymentMethodStart>) {
  try {
    yield* put(clearCartError());
    yield* call(postPaymentMethod, payload);
    yield* put(updateCartStart());
  } catch (error) {
    yield* reportCartError(error);
  }
}

/** Posts the addresses one after the other: the second one not without the first. */
function* addToCartAndAccount(addresses: CustomerAddress[], isUserLoggedIn: boolean) {
  try {
    for (const address of addresses) {
      yield* call(postAddress, address);
    }
    yield* put(updateCartStart());
    if (isUserLoggedIn) {
      yield* put(getAddressesStart());
    }
  } catch (error) {
    yield* reportCartError(error);
  }
}

export function* addAddress({payload}: ReturnType<typeof actions.addAddressStart>) {
  yield* addToCartAndAccount([payload.address], payload.isUserLoggedIn);
}

export function* addAddresses({payload}: ReturnType<typeof actions.addAddressesStart>) {
  yield* addToCartAndAccount([payload.billing, payload.delivery], payload.isUserLoggedIn);
}

export function* updateDeliveryAndPayment({
  payload,
}: ReturnType<typeof actions.updateCartDeliveryAndPayment>) {
  try {
    yield* call(postPaymentMethod, payload.payment);
    yield* call(postAddress, payload.delivery);
    yield* put(updateCartStart());
  } catch (error) {
    yield* reportCartError(error);
  }
}

export function* updateDeliveryCart({delivery, deliveryType}: ReturnType<typeof actions.updateCartDelivery>) {
  try {
    const {type: chosen} = (yield* select(getCartSelection)).deliveryMethod;
    yield* call(postAddress, delivery);
    const method = (yield* select(getCartInfoState)).cart?.shipping_method;
    // A kind of delivery that the customer has chosen in the meantime holds.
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

export function* updateBillingCart({billing}: ReturnType<typeof actions.updateCartBilling>) {
  try {
    yield* call(postAddress, billing);
    yield* put(loadingFinish());
  } catch (error) {
    yield* reportCartError(error);
  }
}

export const addPaymentMethodStart = watchLatest(types.ADD_PAYMENT_METHOD_START, addPaymentMethod);
export const addAddressStart = watchLatest(types.ADD_ADDRESS_START, addAddress);
export const addAddressesStart = watchLatest(types.ADD_ADDRESSES_START, addAddresses);
export const updateCartDeliveryAndPaymentStart = watchLatest(
  types.UPDATE_CART_DELIVERY_AND_PAYMENT_START,
  updateDeliveryAndPayment,
);
export const updateCartDeliveryStart = watchLatest(types.UPDATE_CART_DELIVERY, updateDeliveryCart);
export const updateCartBillingStart = watchLatest(types.UPDATE_CART_BILLING, updateBillingCart);
