import type {CheckoutPaymentMethod} from '@/models/payments';

import * as types from './types';
import type {BillingType, CartSelection} from './types';

type DeliveryMethod = CartSelection['deliveryMethod'];

export const updateDeliveryMethod = (method: DeliveryMethod['type']) => ({
  type: types.UPDATE_DELIVERY_METHOD,
  method,
});
export const updateDeliveryAddress = (address: DeliveryMethod['address']) => ({
  type: types.UPDATE_DELIVERY_ADDRESS,
  address,
});
export const updateDeliveryStore = (store: DeliveryMethod['store']) => ({
  type: types.UPDATE_DELIVERY_STORE,
  store,
});
export const updatePlannedShippingDate = (plannedShippingDate: DeliveryMethod['plannedShippingDate']) => ({
  type: types.UPDATE_PLANNED_SHIPPING_METHOD,
  plannedShippingDate,
});
export const updateReserveInStoreOptions = (
  reserveInStoreOptions: DeliveryMethod['reserveInStoreOptions'],
) => ({type: types.UPDATE_RESERVE_IN_STORE_OPTIONS, reserveInStoreOptions});
export const updateLoadingAddress = (addressLoading: boolean) => ({
  type: types.UPDATE_LOADING_ADDRESS,
  addressLoading,
});

export const updateBillingAddress = (address: CartSelection['billingMethod']['address']) => ({
  type: types.UPDATE_BILLING_ADDRESS,
  address,
});
export const updateBillingType = (billigType: BillingType) => ({type: types.UPDATE_BILLING_TYPE, billigType});

/** The methods that are possible for the chosen delivery. */
export const updatePaymentMethods = (paymentMethods: CheckoutPaymentMethod[] | null) => ({
  type: types.SET_PAYMENT_METHODS,
  paymentMethods,
});
/** All methods of the cart, whatever the delivery. */
export const setAllPaymentMethods = (paymentMethods: CheckoutPaymentMethod[] | null) => ({
  type: types.FETCH_PAYMENT_METHODS,
  paymentMethods,
});
export const updatePaymentType = (paymentType: CartSelection['selectedPaymentMethod']) => ({
  type: types.UPDATE_PAYMENT_TYPE,
  paymentType,
});

export const resetCartSelection = () => ({type: types.RESET_CART_SELECTION});
