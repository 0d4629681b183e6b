import type {ShippingMethod} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {PaymentMethodData} from '@/models/payments';

import * as types from './types';
import type {
  AdyenResultData,
  AnswerWithCart,
  CartItemBody,
  CartItemLoading,
  DonationInfo,
  SavedItemsAnswer,
} from './types';

/** Without an answer the cart is asked for again; with one, that answer's cart is taken over. */
export const updateCartStart = (payload?: AnswerWithCart) => ({type: types.UPDATE_CART_START, payload});
/** For the cart's one road alone: whoever changes the cart does so with `changeCart`, which hands the cart over. */
export const updateCartSuccess = (payload: AnswerWithCart) => ({type: types.UPDATE_CART_SUCCESS, payload});
export const clearCartStart = () => ({type: types.CLEAR_CART_START});
export const setCartLoading = (payload: boolean) => ({type: types.SET_CART_LOADING, payload});
export const updateLoadingCart = (payload: CartItemLoading) => ({
  type: types.START_LOADING_UPDATE_CART,
  payload,
});
export const getSaveForLaterProducts = (payload: SavedItemsAnswer | null) => ({
  type: types.GET_SAVE_FOR_LATER_PRODUCTS,
  payload,
});

export const setCartError = (payload: string | null) => ({type: types.SET_CART_ERROR, payload});
export const clearCartError = () => ({type: types.CLEAR_CART_ERROR});

export const getCartCountCall = () => ({type: types.GET_CART_COUNT_CALL});
export const setCartCount = (payload: number) => ({type: types.SET_CART_COUNT, payload});
export const clearCartCount = () => ({type: types.CLEAR_CART_COUNT});

/** For `sendOrder` alone. */
export const startOrder = () => ({type: types.START_ORDER});
export const startOrderPayment = () => ({type: types.START_ORDER_PAYMENT});
/** The card gateway's form has gone, whatever came of it. */
export const finishOrderPayment = () => ({type: types.FINISH_ORDER_PAYMENT});
export const finishOrder = () => ({type: types.FINISH_ORDER});
export const setAdyenResultData = (payload: AdyenResultData | null) => ({
  type: types.SET_ADYEN_RESULT_DATA,
  payload,
});

export const getDonationStart = () => ({type: types.GET_DONATION_START});
export const getDonationSuccess = (payload: DonationInfo) => ({type: types.GET_DONATION_SUCCESS, payload});
export const getDonationFail = () => ({type: types.GET_DONATION_FAIL});

export const addPaymentMethodStart = (payload: PaymentMethodData) => ({
  type: types.ADD_PAYMENT_METHOD_START,
  payload,
});
export const addPaymentMethodSuccess = () => ({type: types.ADD_PAYMENT_METHOD_SUCCESS});
export const addAddressStart = (payload: {address: CustomerAddress; isUserLoggedIn: boolean}) => ({
  type: types.ADD_ADDRESS_START,
  payload,
});
export const addAddressesStart = (payload: {
  billing: CustomerAddress;
  delivery: CustomerAddress;
  isUserLoggedIn: boolean;
}) => ({type: types.ADD_ADDRESSES_START, payload});
export const updateCartDeliveryAndPayment = (payload: {
  delivery: CustomerAddress;
  payment: PaymentMethodData;
}) => ({type: types.UPDATE_CART_DELIVERY_AND_PAYMENT_START, payload});
export const updateCartDeliveryAndPaymentFail = (payload: unknown) => ({
  type: types.UPDATE_CART_DELIVERY_AND_PAYMENT_FAIL,
  payload,
});
export const updateCartDelivery = (delivery: CustomerAddress, deliveryType: ShippingMethod | null) => ({
  type: types.UPDATE_CART_DELIVERY,
  delivery,
  deliveryType,
});
export const updateCartBilling = (billing: CustomerAddress) => ({type: types.UPDATE_CART_BILLING, billing});

export const addToCartStart = (payload: CartItemBody) => ({type: types.ADD_TO_CART_START, payload});
export const addToCartSuccess = () => ({type: types.ADD_TO_CART_SUCCESS});
export const addExtraServiceStart = (payload: CartItemBody) => ({
  type: types.ADD_EXTRASERVICE_START,
  payload,
});
export const addExtraServiceSuccess = (payload: AnswerWithCart) => ({
  type: types.ADD_EXTRASERVICE_SUCCESS,
  payload,
});
export const addExtraServiceFail = (payload: unknown) => ({type: types.ADD_EXTRASERVICE_FAIL, payload});
export const addExtraServicesStart = (payload: CartItemBody[]) => ({
  type: types.ADD_EXTRASERVICES_START,
  payload,
});
/** `payload` holds the request's options: the service to remove travels as `data`. */
export const deleteExtraServiceStart = (payload: {data: CartItemBody}) => ({
  type: types.DELETE_EXTRASERVICE_START,
  payload,
});
export const deleteExtraServiceSuccess = (payload: AnswerWithCart) => ({
  type: types.DELETE_EXTRASERVICE_SUCCESS,
  payload,
});
export const deleteExtraServiceFail = (payload: unknown) => ({type: types.DELETE_EXTRASERVICE_FAIL, payload});
