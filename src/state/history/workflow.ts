import {put, select} from 'typed-redux-saga';

import {getHistoryState} from '../selectors';
import {storeOnDevice} from '../storeOnDevice';
import {watchLatest} from '../watchLatest';
import {addToHistorySuccess, getHistoryProductsSuccess} from './actions';
import type * as actions from './actions';
import {ADD_TO_HISTORY_START, GET_HISTORY_PRODUCTS_START} from './types';

export function* fetchHistoryProductsInfo({payload}: ReturnType<typeof actions.getHistoryProductsStart>) {
  yield* put(getHistoryProductsSuccess(payload));
}

export function* addToHistory({payload}: ReturnType<typeof actions.addToHistoryStart>) {
  const before = yield* select(getHistoryState);
  yield* put(addToHistorySuccess(payload));
  const history = yield* select(getHistoryState);
  if (history !== before) {
    storeOnDevice('history', history);
  }
}

export const fetchHistoryProductsInfoStart = watchLatest(
  GET_HISTORY_PRODUCTS_START,
  fetchHistoryProductsInfo,
);
export const addToHistoryStart = watchLatest(ADD_TO_HISTORY_START, addToHistory);
