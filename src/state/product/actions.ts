/*
 * Creates the actions for a product's details, reviews, questions and related products, and for
 * the review types. A start action leads to a request in the workflow, which dispatches the
 * outcome with the sku added, since the reducers file everything under it. The clear actions
 * remove one product's data and leave that of other products.
 */
import * as types from './types';
import type {
  OfProduct,
  ProductAnswer,
  ProductFailure,
  QuestionsAnswer,
  RecommendationsAnswer,
  ReviewsAnswer,
  ReviewsRequest,
  ReviewTypes,
} from './types';

/**
 * The payload is the bare sku, unlike that of the other product info actions, so reducer and saga
 * read it directly.
 */
export const getProductInfoStart = (sku: string) => ({type: types.GET_PRODUCT_INFO_START, payload: sku});
export const getProductInfoSuccess = (payload: ProductAnswer & OfProduct) => ({
  type: types.GET_PRODUCT_INFO_SUCCESS,
  payload,
});
export const getProductInfoFail = (payload: OfProduct & {failure: ProductFailure}) => ({
  type: types.GET_PRODUCT_INFO_FAIL,
  payload,
});
/**
 * Besides emptying the entry, this ends the requests for the product's details, reviews, questions
 * and related products that are still waiting.
 */
export const clearProductInfo = (payload: OfProduct) => ({type: types.CLEAR_PRODUCT_INFO, payload});

export const getProductReviewsStart = (payload: ReviewsRequest) => ({
  type: types.GET_PRODUCT_REVIEWS_START,
  payload,
});
export const getProductReviewsSuccess = (payload: ReviewsAnswer & OfProduct) => ({
  type: types.GET_PRODUCT_REVIEWS_SUCCESS,
  payload,
});
/**
 * productReviewsReducer has no case for this, so reviews stored earlier stay.
 */
export const getProductReviewsFail = (payload: OfProduct) => ({
  type: types.GET_PRODUCT_REVIEWS_FAIL,
  payload,
});
export const getRefinedProductReviewsSuccess = (payload: ReviewsAnswer & OfProduct) => ({
  type: types.GET_REFINED_PRODUCT_REVIEWS_SUCCESS,
  payload,
});
export const getRefinedProductReviewsFail = (payload: OfProduct) => ({
  type: types.GET_REFINED_PRODUCT_REVIEWS_FAIL,
  payload,
});
/**
 * Needs no request: the reducer copies the reviews it already holds.
 */
export const resetRefinedProductReviewsSuccess = (payload: OfProduct) => ({
  type: types.RESET_REFINED_PRODUCT_REVIEWS_SUCCESS,
  payload,
});
export const clearProductReviews = (payload: OfProduct) => ({type: types.CLEAR_PRODUCT_REVIEWS, payload});

export const getProductQuestionsStart = (payload: OfProduct) => ({
  type: types.GET_PRODUCT_QUESTIONS_START,
  payload,
});
export const getProductQuestionsSuccess = (payload: QuestionsAnswer & OfProduct) => ({
  type: types.GET_PRODUCT_QUESTIONS_SUCCESS,
  payload,
});
export const getProductQuestionsFail = (payload: OfProduct) => ({
  type: types.GET_PRODUCT_QUESTIONS_FAIL,
  payload,
});
export const clearProductQuestions = (payload: OfProduct) => ({type: types.CLEAR_PRODUCT_QUESTIONS, payload});

export const getOtherProductsStart = (sku: string) => ({type: types.GET_OTHER_PRODUCTS_START, payload: sku});
export const getOtherProductsSuccess = (payload: RecommendationsAnswer & OfProduct) => ({
  type: types.GET_OTHER_PRODUCTS_SUCCESS,
  payload,
});
/**
 * Also dispatched when the request fails, as related products have no failure action of their own.
 */
export const clearOtherProducts = (payload: OfProduct) => ({type: types.CLEAR_OTHER_PRODUCTS, payload});

export const getReviewTypesStart = () => ({type: types.GET_REVIEW_TYPES_START});
export const getReviewTypesSuccess = (payload: ReviewTypes) => ({
  type: types.GET_REVIEW_TYPES_SUCCESS,
  payload,
});
