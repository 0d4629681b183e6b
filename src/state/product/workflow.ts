/*
 * Fetches product details, reviews, questions, related products and review types, and dispatches
 * the results for the reducers. Requests for one product run through answerWhileShown, which gives
 * up when that product's info is cleared, so a late answer can't bring back removed data. Failures
 * are logged and, except for the review types, dispatched. The watchers at the end connect start
 * actions to sagas.
 */
import {isAxiosError} from 'axios';
import {call, put, race, take} from 'typed-redux-saga';

import {hasStatus} from '@/gateway/hasStatus';
import {Services} from '@/gateway/services/Services';

import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import * as actions from './actions';
import {
  getReviewTypesCall,
  retrieveOtherProductsInfo,
  retrieveProductInfo,
  retrieveProductQuestions,
} from './requests';
import * as types from './types';
import type {OfProduct, ProductFailure} from './types';

/** Undefined if the product's last page unmounts before the response arrives. */
function* answerWhileShown<Answer>(sku: string, request: () => Promise<Answer>) {
  // Whichever comes first cancels the other. A request that fails throws from here into the
  // caller's catch.
  const {answer} = yield* race({
    answer: call(request),
    closed: take(
      ({type, payload}: {type: string; payload?: OfProduct}) =>
        type === types.CLEAR_PRODUCT_INFO && payload?.productSKU === sku,
    ),
  });
  return answer;
}

/**
 * Sorts an error by what is known of the response: 404 gives 'notFound', an axios error without a
 * response 'noAnswer'. The rest is 'refused', such as status 500 or an error that isn't from
 * axios.
 */
const failureOf = (error: unknown): ProductFailure => {
  if (hasStatus(error, 404)) {
    return 'notFound';
  }
  return isAxiosError(error) && !error.response ? 'noAnswer' : 'refused';
};

export function* fetchProductInfo({payload: sku}: ReturnType<typeof actions.getProductInfoStart>) {
  // Without a sku there is no product to ask for, so no request is sent.
  if (!sku) {
    return;
  }
  try {
    const answer = yield* answerWhileShown(sku, () => retrieveProductInfo(sku));
    // Undefined means that the product was cleared meanwhile. Dispatching nothing leaves it
    // cleared.
    if (answer) {
      yield* put(actions.getProductInfoSuccess({...answer.data, productSKU: sku}));
    }
  } catch (error) {
    logFailure('The product could not be read', error);
    yield* put(actions.getProductInfoFail({productSKU: sku, failure: failureOf(error)}));
  }
}

export function* fetchProductReviews({payload}: ReturnType<typeof actions.getProductReviewsStart>) {
  // The defaults ask for the five newest reviews on page 0. They replace only undefined, so a
  // limit of 0 would be passed on.
  const {productSKU, limit = 5, page = 0, sort = 'date', orderBy = 'desc', rating, refined = false} = payload;
  try {
    const answer = yield* answerWhileShown(productSKU, () =>
      Services.reviewService.getProductReviews({
        limit,
        page,
        sortBy: sort,
        orderBy,
        rating,
        productSku: productSKU,
      }),
    );
    if (answer) {
      const reviews = {...answer.data, productSKU};
      // The request is the same either way; refined only decides which list of the state receives
      // the reviews.
      yield* put(
        refined
          ? actions.getRefinedProductReviewsSuccess(reviews)
          : actions.getProductReviewsSuccess(reviews),
      );
    }
  } catch (error) {
    logFailure('The reviews could not be read', error);
    // A refined failure empties the refined list, while an ordinary one leaves the stored reviews
    // alone.
    yield* put(
      refined
        ? actions.getRefinedProductReviewsFail({productSKU})
        : actions.getProductReviewsFail({productSKU}),
    );
  }
}

export function* fetchProductQuestions({
  payload: {productSKU},
}: ReturnType<typeof actions.getProductQuestionsStart>) {
  try {
    // Closing the product's last page ends this request too, although the action concerned is the
    // one for the product info.
    const answer = yield* answerWhileShown(productSKU, () => retrieveProductQuestions(productSKU));
    if (answer) {
      yield* put(actions.getProductQuestionsSuccess({...answer.data, productSKU}));
    }
  } catch (error) {
    logFailure('The questions could not be read', error);
    yield* put(actions.getProductQuestionsFail({productSKU}));
  }
}

export function* fetchOtherProductsInfo({payload: sku}: ReturnType<typeof actions.getOtherProductsStart>) {
  if (!sku) {
    return;
  }
  try {
    const answer = yield* answerWhileShown(sku, () => retrieveOtherProductsInfo(sku));
    if (answer) {
      yield* put(actions.getOtherProductsSuccess({...answer.data, productSKU: sku}));
    }
  } catch (error) {
    logFailure('The related products could not be read', error);
    // Ends the loading state that the start action set; the section is then left without products.
    yield* put(actions.clearOtherProducts({productSKU: sku}));
  }
}

/**
 * Review types belong to no product, so this request isn't tied to an open page. After a failure
 * the state keeps the types it had.
 */
export function* getReviewTypes() {
  try {
    const {data} = yield* call(getReviewTypesCall);
    yield* put(actions.getReviewTypesSuccess(data));
  } catch (error) {
    logFailure('The review types could not be read', error);
  }
}

/**
 * A later start takes over from one still waiting, even for another sku: if B2 is requested while
 * A/1 is pending, the answer for A/1 is dropped and its entry stays loading.
 */
export const fetchProductInfoStart = watchLatest(types.GET_PRODUCT_INFO_START, fetchProductInfo);
export const fetchProductReviewsStart = watchLatest(types.GET_PRODUCT_REVIEWS_START, fetchProductReviews);
export const fetchProductQuestionsStart = watchLatest(
  types.GET_PRODUCT_QUESTIONS_START,
  fetchProductQuestions,
);
export const fetchOtherProductsInfoStart = watchLatest(
  types.GET_OTHER_PRODUCTS_START,
  fetchOtherProductsInfo,
);
export const getReviewTypesStart = watchLatest(types.GET_REVIEW_TYPES_START, getReviewTypes);
