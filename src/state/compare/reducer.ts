/*
 * Keeps the compared products together with the loading flag and error of the latest addition. For
 * additions and deletions it calls the helpers in `compareList.ts`, which also write the list to
 * the device.
 */
import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import {addToCompareList, deleteCompareProduct} from './compareList';
import * as types from './types';
import type {CompareProductsInfo} from './types';

const initialState: CompareProductsInfo = {compareProducts: [], errorMessage: null, isLoading: false};

export function compareProductsReducer(
  state = initialState,
  action: ActionOf<typeof actions>,
): CompareProductsInfo {
  switch (action.type) {
    case types.GET_COMPARE_PRODUCTS_SUCCESS:
      // Replaces the whole list without storing it, as the start-up passes in what was just read
      // from the device.
      return {...state, compareProducts: action.payload};
    case types.ADD_PRODUCT_TO_COMPARE_START:
      // An earlier error stays until the product is added, another failure replaces it or it is
      // reset.
      return {...state, isLoading: true};
    case types.ADD_PRODUCT_TO_COMPARE_SUCCESS:
      return {
        compareProducts: addToCompareList(state.compareProducts, action.payload),
        errorMessage: null,
        isLoading: false,
      };
    case types.ADD_PRODUCT_TO_COMPARE_FAIL:
      return {...state, errorMessage: action.payload, isLoading: false};
    case types.DELETE_COMPARE_PRODUCT_SUCCESS:
      return {...state, compareProducts: deleteCompareProduct(state.compareProducts, action.payload.sku)};
    case types.RESET_COMPARE_PRODUCT_ERROR:
      return {...state, errorMessage: null};
    default:
      return state;
  }
}
