/*
 * Handles the closing of a product page: it reads the observer count, clears the product's data if
 * that page was the last, and then lowers the count.
 */
import {put, select} from 'typed-redux-saga';

import {
  clearOtherProducts,
  clearProductInfo,
  clearProductQuestions,
  clearProductReviews,
} from '../product/actions';
import {getProductObserversBySku} from '../selectors';
import {watchLatest} from '../watchLatest';
import {removeProductObserver} from './actions';
import type * as actions from './actions';
import {REMOVE_PRODUCT_OBSERVER_START} from './types';

/** Removes a product's data when its last page unmounts. */
export function* performRemoveProductObsever({
  payload,
}: ReturnType<typeof actions.removeProductObserverStart>) {
  // The count still includes the closing page, so 1 means the last one. At 0 or undefined there is
  // nothing left to clear.
  if ((yield* select(getProductObserversBySku(payload.productSKU))) === 1) {
    // This action also ends the product's pending requests in the product workflow, so their
    // answers can't refill what is cleared next.
    yield* put(clearProductInfo(payload));
    yield* put(clearProductQuestions(payload));
    yield* put(clearOtherProducts(payload));
    yield* put(clearProductReviews(payload));
  }
  yield* put(removeProductObserver(payload));
}

export const removeProductObserverStart = watchLatest(
  REMOVE_PRODUCT_OBSERVER_START,
  performRemoveProductObsever,
);
