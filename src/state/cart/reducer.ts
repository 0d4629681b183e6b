import {replaceEqualDeep} from '@tanstack/react-query';

import type {Id} from '@/models/common';

import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {CartInfo, CartItemLoading} from './types';

const initialState: CartInfo = {
  cart: null,
  saveForLaterProducts: null,
  errorMessage: null,
  donationInfo: null,
  cartItemLoading: [],
  cartCount: 0,
  loadingCart: false,
  orderStage: null,
  adyenResultData: null,
};

function changeLoadingItems(items: Id[], {loading, sku}: CartItemLoading): Id[] {
  const ended = items.indexOf(sku);
  return loading ? [...items, sku] : items.filter((_, index) => index !== ended);
}

export function cartInfoReducer(state = initialState, action: ActionOf<typeof actions>): CartInfo {
  switch (action.type) {
    case types.UPDATE_CART_SUCCESS: {
      const {cart} = action.payload;
      // null empties the cart; undefined keeps it.
      if (cart === undefined) {
        return state;
      }
      // Lines that haven't changed stay the same objects, so that only the others render again. The cart itself is always
      // a new object: its messages and its analytics take each response for news, also one that equals the last.
      return {...state, cart: cart && {...replaceEqualDeep(state.cart, cart)}};
    }
    case types.CLEAR_CART_START:
      return {
        ...state,
        cart: null,
        saveForLaterProducts: null,
        cartCount: 0,
        adyenResultData: null,
        // Doesn't reset an order that is being sent.
        orderStage: state.orderStage === 'paying' ? null : state.orderStage,
      };
    case types.SET_CART_ERROR:
      return {...state, errorMessage: action.payload};
    case types.CLEAR_CART_ERROR:
      return {...state, errorMessage: null};
    case types.START_LOADING_UPDATE_CART:
      return {...state, cartItemLoading: changeLoadingItems(state.cartItemLoading, action.payload)};
    case types.GET_SAVE_FOR_LATER_PRODUCTS:
      return {...state, saveForLaterProducts: action.payload};
    case types.SET_CART_COUNT:
      return {...state, cartCount: action.payload};
    case types.SET_CART_LOADING:
      return {...state, loadingCart: action.payload};
    case types.START_ORDER:
      return {...state, orderStage: 'sending', adyenResultData: null};
    case types.AWAIT_ORDER:
      return {...state, orderStage: 'unclear'};
    case types.START_ORDER_PAYMENT:
      return {...state, orderStage: 'paying'};
    case types.FINISH_ORDER:
      return {...state, orderStage: null};
    case types.SET_ADYEN_RESULT_DATA:
      return {...state, adyenResultData: action.payload};
    case types.GET_DONATION_START:
    case types.GET_DONATION_FAIL:
      return {...state, donationInfo: null};
    case types.GET_DONATION_SUCCESS:
      return {...state, donationInfo: action.payload};
    default:
      return state;
  }
}
