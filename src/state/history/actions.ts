import * as types from './types';
import type {HistoryProduct} from './types';

export const getHistoryProductsStart = (payload: HistoryProduct[]) => ({
  type: types.GET_HISTORY_PRODUCTS_START,
  payload,
});
export const getHistoryProductsSuccess = (payload: HistoryProduct[]) => ({
  type: types.GET_HISTORY_PRODUCTS_SUCCESS,
  payload,
});
export const addToHistoryStart = (payload: HistoryProduct) => ({type: types.ADD_TO_HISTORY_START, payload});
export const addToHistorySuccess = (payload: HistoryProduct) => ({
  type: types.ADD_TO_HISTORY_SUCCESS,
  payload,
});
