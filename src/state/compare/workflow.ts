/*
 * Carries out the requests to restore, extend and shorten the list of compared products. Only an
 * addition asks the backend; restoring and deleting pass their payload straight on to the reducer,
 * which does the work.
 */
import {call, put, select} from 'typed-redux-saga';

import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CompareEntry} from '@/models/catalogue';

import {logFailure} from '../logFailure';
import {getCompareProductsState} from '../selectors';
import {watchLatest} from '../watchLatest';
import {
  addProductToCompareFail,
  addProductToCompareSuccess,
  deleteCompareProductSuccess,
  getCompareProductsSuccess,
} from './actions';
import type * as actions from './actions';
import * as types from './types';

export function* getCompareProducts({payload}: ReturnType<typeof actions.getCompareProductsStart>) {
  yield* put(getCompareProductsSuccess(payload));
}

/** The backend checks whether the product can be compared with the others. */
export function* addProductToCompare({payload}: ReturnType<typeof actions.addProductToCompareStart>) {
  const listed = yield* select(getCompareProductsState);
  // One `current` for each listed sku, then the new one as `product`. With A1 and A2 listed and A3
  // requested, the parts are current=A1, current=A2 and product=A3, joined by "&". An empty list
  // leaves just the `product` part.
  const query = [...listed.map(({sku}) => pathOf`current=${sku}`), pathOf`product=${payload.sku}`].join('&');
  try {
    const {data} = yield* call(() =>
      orvikAxiosInstance.get<{product?: CompareEntry}>(`catalog/product/compare_status/?${query}`),
    );
    // An empty answer or one without a product counts as a failure without a message, so that the
    // loading flag is still cleared.
    yield* put(data?.product ? addProductToCompareSuccess(data.product) : addProductToCompareFail(null));
  } catch (error) {
    logFailure('The product can not be compared', error);
    yield* put(
      addProductToCompareFail(
        hasStatus(error, 404) ? 'Produsul nu a fost gasit' : (failureMessage(error) ?? null),
      ),
    );
  }
}

export function* deleteCompareProduct({payload}: ReturnType<typeof actions.deleteCompareProductStart>) {
  yield* put(deleteCompareProductSuccess(payload));
}

export const getCompareProductsStart = watchLatest(types.GET_COMPARE_PRODUCTS_START, getCompareProducts);
export const addProductToCompareStart = watchLatest(types.ADD_PRODUCT_TO_COMPARE_START, addProductToCompare);
export const deleteCompareProductStart = watchLatest(
  types.DELETE_COMPARE_PRODUCT_START,
  deleteCompareProduct,
);
