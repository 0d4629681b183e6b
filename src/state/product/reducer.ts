/*
 * Stores product data by sku, with one reducer for each kind of data. The workflow's actions carry
 * the sku, and withEntry replaces that sku's value while the others stay as they are. Clearing a
 * product sets its value and doesn't delete the key, so readers must expect undefined values and
 * empty entries.
 */
import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {OtherProducts, ProductInfo, ProductQuestions, ProductReviews, ReviewTypes} from './types';

type ProductAction = ActionOf<typeof actions>;

/**
 * Returns a new map and leaves the old one unchanged. An undefined value keeps the key, which
 * reads the same as a sku that was never stored.
 */
const withEntry = <Value>(values: types.BySku<Value>, sku: string, value: Value | undefined) => ({
  ...values,
  [sku]: value,
});

export function productInfoReducer(state: ProductInfo = {products: {}}, action: ProductAction): ProductInfo {
  switch (action.type) {
    case types.GET_PRODUCT_INFO_START:
      // Replaces the entry instead of merging, so a product loaded earlier is gone while it is
      // requested again.
      return {products: withEntry(state.products, action.payload, {loading: true, productFailed: false})};
    case types.GET_PRODUCT_INFO_SUCCESS: {
      const {productSKU, breadcrumbs, product, reviews_summary} = action.payload;
      // Leaves out productFailed and failure, which ends an earlier failure.
      const entry = {breadcrumbs, product, reviews_summary, loading: false};
      return {products: withEntry(state.products, productSKU, entry)};
    }
    case types.GET_PRODUCT_INFO_FAIL: {
      const {productSKU, failure} = action.payload;
      // Neither loading nor a product remains in a failed entry.
      return {products: withEntry(state.products, productSKU, {productFailed: true, failure})};
    }
    case types.CLEAR_PRODUCT_INFO:
      return {products: withEntry(state.products, action.payload.productSKU, undefined)};
    default:
      return state;
  }
}

/**
 * Keeps two lists for each sku: the product page's reviews and a refined selection of them.
 * Refining changes only the second, so the first is there to go back to.
 */
export function productReviewsReducer(
  state: ProductReviews = {reviews: {}, refinedReviews: {}},
  action: ProductAction,
): ProductReviews {
  switch (action.type) {
    case types.GET_PRODUCT_REVIEWS_SUCCESS: {
      const {productSKU, items} = action.payload;
      // Both lists start out equal; a refined selection for this sku is overwritten.
      return {
        reviews: withEntry(state.reviews, productSKU, items),
        refinedReviews: withEntry(state.refinedReviews, productSKU, items),
      };
    }
    case types.GET_REFINED_PRODUCT_REVIEWS_SUCCESS: {
      const {productSKU, items} = action.payload;
      return {...state, refinedReviews: withEntry(state.refinedReviews, productSKU, items)};
    }
    // Drops the refined list rather than showing one that doesn't match the request. The page's
    // own reviews stay.
    case types.GET_REFINED_PRODUCT_REVIEWS_FAIL:
      return {
        ...state,
        refinedReviews: withEntry(state.refinedReviews, action.payload.productSKU, undefined),
      };
    // Goes back to the page's reviews, or to undefined if none are stored for the sku.
    case types.RESET_REFINED_PRODUCT_REVIEWS_SUCCESS: {
      const {productSKU} = action.payload;
      return {
        ...state,
        refinedReviews: withEntry(state.refinedReviews, productSKU, state.reviews[productSKU]),
      };
    }
    case types.CLEAR_PRODUCT_REVIEWS: {
      const {productSKU} = action.payload;
      return {
        reviews: withEntry(state.reviews, productSKU, undefined),
        refinedReviews: withEntry(state.refinedReviews, productSKU, undefined),
      };
    }
    default:
      return state;
  }
}

/**
 * Has no case for the start or the failure of a request, so questions stored earlier stay during
 * both.
 */
export function productQuestionsReducer(
  state: ProductQuestions = {questions: {}},
  action: ProductAction,
): ProductQuestions {
  switch (action.type) {
    case types.GET_PRODUCT_QUESTIONS_SUCCESS:
      return {questions: withEntry(state.questions, action.payload.productSKU, action.payload.items)};
    case types.CLEAR_PRODUCT_QUESTIONS:
      return {questions: withEntry(state.questions, action.payload.productSKU, undefined)};
    default:
      return state;
  }
}

export function otherProductsReducer(
  state: OtherProducts = {otherProducts: {}},
  action: ProductAction,
): OtherProducts {
  switch (action.type) {
    case types.GET_OTHER_PRODUCTS_START:
      return {otherProducts: withEntry(state.otherProducts, action.payload, {loading: true})};
    case types.GET_OTHER_PRODUCTS_SUCCESS: {
      const {productSKU, data} = action.payload;
      // Renames the backend's members for the state. Without a loading member, the entry counts as
      // loaded.
      const entry = {
        crossSellTabs: data.cross_sell_tabs,
        alsoBoughtProducts: data.also_bought,
        upSellProducts: data.up_sell,
        boughtTogetherProducts: data.bought_together,
      };
      return {otherProducts: withEntry(state.otherProducts, productSKU, entry)};
    }
    case types.CLEAR_OTHER_PRODUCTS:
      // An empty entry, not undefined: after a failed request this takes the place of the loading
      // entry, leaving no products and no loading flag.
      return {otherProducts: withEntry(state.otherProducts, action.payload.productSKU, {})};
    default:
      return state;
  }
}

export function reviewTypesReducer(state: ReviewTypes = {items: []}, action: ProductAction): ReviewTypes {
  return action.type === types.GET_REVIEW_TYPES_SUCCESS ? {items: action.payload.items} : state;
}
