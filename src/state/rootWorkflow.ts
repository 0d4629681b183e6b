/*
 * Gathers the watchers of the features and starts them together from one generator. Each watcher
 * is a generator function that is listed uncalled and begins when the root generator runs.
 */
import {all, call} from 'typed-redux-saga';

import * as addresses from './addresses/workflow';
import * as checkout from './cart/checkoutWorkflow';
import * as cart from './cart/workflow';
import * as compare from './compare/workflow';
import * as general from './general/workflow';
import * as history from './history/workflow';
import * as home from './home/workflow';
import * as listing from './listing/workflow';
import * as observers from './observers/workflow';
import * as product from './product/workflow';
import * as promotion from './promotion/workflow';
import * as search from './search/workflow';
import * as session from './session/workflow';
import * as wishlist from './wishlist/workflow';

/**
 * Exporting a watcher from its feature isn't enough: unless it is listed here, this root doesn't
 * start it. `session.initSession` and `session.updateUserInformation` are the workflow's exports,
 * not the action creators of the same names.
 */
const watchers = [
  home.fetchFeedsDataStart,
  general.loadStartUpDataStart,
  listing.fetchProductsListStart,
  listing.fetchFiltersListStart,
  listing.fetchProductsListPaginatedStart,
  product.fetchProductInfoStart,
  product.fetchProductReviewsStart,
  product.getReviewTypesStart,
  product.fetchProductQuestionsStart,
  wishlist.addProductToWishlistStart,
  wishlist.removeProductFromWishlistStart,
  search.fetchSearchSuggestionsStart,
  session.fetchLoginStart,
  session.initSession,
  addresses.getAddressesStart,
  session.handleLoggedDataStart,
  session.logOutStart,
  product.fetchOtherProductsInfoStart,
  history.fetchHistoryProductsInfoStart,
  history.addToHistoryStart,
  observers.removeProductObserverStart,
  cart.updateCartStart,
  cart.getCartCountStart,
  session.updateUserInformation,
  wishlist.getWishlistStart,
  wishlist.getWishlistIdsStart,
  compare.addProductToCompareStart,
  compare.getCompareProductsStart,
  compare.deleteCompareProductStart,
  promotion.checkPromotionTakeoverStart,
  cart.getDonationInfoStart,
  checkout.updateCartDeliveryStart,
  checkout.updateCartBillingStart,
];

/** Runs the watchers side by side for as long as the store lives. */
export function* rootWorkflow() {
  // If an error escapes from one watcher, `all` cancels the others and the root ends with it.
  // Workers should therefore catch their own failures, as those for promotions and suggestions do.
  yield* all(watchers.map(watcher => call(watcher)));
}
