import type {ShippingMethod} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';

import * as types from './types';
import type {AdyenResultData, AnswerWithCart, CartItemLoading, DonationInfo, SavedItemsAnswer} from './types';

/** Reloads the cart, or uses the cart of the given response. */
export const updateCartStart = (payload?: AnswerWithCart) => ({type: types.UPDATE_CART_START, payload});
/** Only for `changeCart`, which makes all changes of the cart and puts the result into the store. */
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

/** Only for the code that places orders: they lock the order button. */
export const startOrder = () => ({type: types.START_ORDER});
export const awaitOrder = () => ({type: types.AWAIT_ORDER});
export const startOrderPayment = () => ({type: types.START_ORDER_PAYMENT});
export const finishOrder = () => ({type: types.FINISH_ORDER});
export const setAdyenResultData = (payload: AdyenResultData | null) => ({
  type: types.SET_ADYEN_RESULT_DATA,
  payload,
});

export const getDonationStart = () => ({type: types.GET_DONATION_START});
export const getDonationSuccess = (payload: DonationInfo) => ({type: types.GET_DONATION_SUCCESS, payload});
export const getDonationFail = () => ({type: types.GET_DONATION_FAIL});

export const updateCartDelivery = (delivery: CustomerAddress, deliveryType: ShippingMethod | null) => ({
  type: types.UPDATE_CART_DELIVERY,
  delivery,
  deliveryType,
});
export const updateCartBilling = (billing: CustomerAddress) => ({type: types.UPDATE_CART_BILLING, billing});
