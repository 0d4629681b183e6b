/*
 * Requests product listings, their further pages and their filters, and dispatches the outcome.
 * Each saga waits in listingAnswer, where the request races against actions that make its answer
 * useless; when such an action wins, nothing from the answer reaches the store. The watchers at
 * the end connect the start actions to the sagas.
 */
import {call, put, race, take} from 'typed-redux-saga';

import {loadingFinish} from '../general/actions';
import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import {
  getFiltersFail,
  getFiltersSuccess,
  getProductsListFail,
  getProductsListPaginatedFail,
  getProductsListPaginatedSucess,
  getProductsListSucess,
  saveSelectedFilters,
} from './actions';
import type * as actions from './actions';
import {retrieveProductsList} from './retrieveProductsList';
import {selectedFiltersOf} from './selectedFilters';
import * as types from './types';
import type {ListingRequest} from './types';

const CLEARED = [types.CLEAR_PRODUCTS_LIST_START, types.CLEAR_PRODUCTS_LIST_START_WITH_LOADING];
const ASKED_ANEW = types.GET_PRODUCTS_LIST_START;

/** Undefined when one of the `cancelledBy` actions comes before the answer. */
function* listingAnswer({url, source, page}: ListingRequest, cancelledBy: string | string[]) {
  // The race cancels its loser, so a response that comes after a cancelling action no longer
  // reaches the saga. A failed request throws here and ends in the catch of the calling saga.
  const {answer} = yield* race({
    answer: call(retrieveProductsList, url, source, page),
    cancelled: take(cancelledBy),
  });
  // The url comes last, so it wins over a member of the same name in the data.
  return answer && {...answer.data, requestUrl: url};
}

export function* fetchProductsList({payload}: ReturnType<typeof actions.getProductsListStart>) {
  try {
    const answer = yield* listingAnswer(payload, CLEARED);
    if (!answer) {
      return;
    }
    yield* put(getProductsListSucess(answer));
    const selectedFilters = selectedFiltersOf(answer.layeredNavigation);
    // With no selected filters, this saga leaves the saved ones as they are.
    if (selectedFilters.length) {
      yield* put(saveSelectedFilters(selectedFilters));
    }
  } catch (error) {
    logFailure('The listing could not be read', error);
    yield* put(getProductsListFail());
  }
}

export function* fetchProductListPaginated({
  payload,
}: ReturnType<typeof actions.getProductsListPaginatedStart>) {
  try {
    // A new listing request ends this one too; otherwise a page of the previous listing could
    // arrive after it.
    const answer = yield* listingAnswer(payload, [ASKED_ANEW, ...CLEARED]);
    if (answer) {
      yield* put(getProductsListPaginatedSucess(answer));
    }
  } catch (error) {
    logFailure('A further page could not be read', error);
    yield* put(getProductsListPaginatedFail());
  }
}

export function* fetchFiltersList({payload: {url, source}}: ReturnType<typeof actions.getFiltersListStart>) {
  try {
    // Clearing the products doesn't end this race, but a new listing request does.
    const answer = yield* listingAnswer({url, source, page: 1}, ASKED_ANEW);
    if (answer) {
      yield* put(getFiltersSuccess({layeredNavigation: answer.layeredNavigation, requestUrl: url}));
    }
  } catch (error) {
    logFailure('The filters could not be read', error);
    yield* put(getFiltersFail());
  }
  // Placed after the try statement so that it follows an answer, a failure and a lost race alike.
  yield* put(loadingFinish());
}

export const fetchProductsListStart = watchLatest(types.GET_PRODUCTS_LIST_START, fetchProductsList);
export const fetchProductsListPaginatedStart = watchLatest(
  types.GET_PRODUCTS_LIST_PAGINATED_START,
  fetchProductListPaginated,
);
export const fetchFiltersListStart = watchLatest(types.GET_FILTERS_LIST_START, fetchFiltersList);
