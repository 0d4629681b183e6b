/*
 * Builds the actions of the product comparison. A start action is a request to the sagas in
 * `workflow.ts`, which reply with a success or fail action that the reducer turns into state.
 */
import type {CompareEntry} from '@/models/catalogue';

import * as types from './types';
import type {WithSku} from './types';

export const getCompareProductsStart = (payload: CompareEntry[]) => ({
  type: types.GET_COMPARE_PRODUCTS_START,
  payload,
});
export const getCompareProductsSuccess = (payload: CompareEntry[]) => ({
  type: types.GET_COMPARE_PRODUCTS_SUCCESS,
  payload,
});

export const addProductToCompareStart = (payload: WithSku) => ({
  type: types.ADD_PRODUCT_TO_COMPARE_START,
  payload,
});
export const addProductToCompareSuccess = (payload: CompareEntry) => ({
  type: types.ADD_PRODUCT_TO_COMPARE_SUCCESS,
  payload,
});
/**
 * A null payload ends the loading without a text to show, as when the backend answers without a
 * product.
 */
export const addProductToCompareFail = (payload: string | null) => ({
  type: types.ADD_PRODUCT_TO_COMPARE_FAIL,
  payload,
});

export const deleteCompareProductStart = (payload: WithSku) => ({
  type: types.DELETE_COMPARE_PRODUCT_START,
  payload,
});
/**
 * Carries the same sku as the start action, because the reducer removes the entry by it.
 */
export const deleteCompareProductSuccess = (payload: WithSku) => ({
  type: types.DELETE_COMPARE_PRODUCT_SUCCESS,
  payload,
});

export const resetCompareProductsError = () => ({type: types.RESET_COMPARE_PRODUCT_ERROR});
