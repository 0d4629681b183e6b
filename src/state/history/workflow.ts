import {put} from 'typed-redux-saga';

import {watchLatest} from '../watchLatest';
import {addToHistorySuccess, getHistoryProductsSuccess} from './actions';
import type * as actions from './actions';
import {ADD_TO_HISTORY_START, GET_HISTORY_PRODUCTS_START} from './types';

export function* fetchHistoryProductsInfo({payload}: ReturnType<typeof actions.getHistoryProductsStart>) {
  yield* put(getHistoryProductsSuccess(payload));
}

export function* addToHistory({payload}: ReturnType<typeof actions.addToHistoryStart>) {
  yield* put(addToHistorySuccess(payload));
}

export const fetchHistoryProductsInfoStart = watchLatest(
  GET_HISTORY_PRODUCTS_START,
  fetchHistoryProductsInfo,
);
export const addToHistoryStart = watchLatest(ADD_TO_HISTORY_START, addToHistory);
