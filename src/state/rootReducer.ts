/*
 * Joins the reducers of the features into the single reducer of the store and derives the types of
 * the state and its actions from it. Each action is passed to every slice, so a slice can react to
 * an action that another feature dispatches. A slice sees only its own part of the state.
 */
import {combineReducers} from 'redux';

import {accountReducer} from './addresses/reducer';
import {cartInfoReducer} from './cart/reducer';
import {cartSelectionsReducer} from './cartSelection/reducer';
import {compareProductsReducer} from './compare/reducer';
import {generalReducer} from './general/reducer';
import {globalConfigReducer} from './globalConfig/reducer';
import {historyListReducer} from './history/reducer';
import {homeDataReducer, productsFeedsReducer} from './home/reducer';
import {filtersListReducer, productsListReducer} from './listing/reducer';
import {dataObserversReducer} from './observers/reducer';
import {reserveToStoreReducer} from './older/reservation/reducer';
import {
  otherProductsReducer,
  productInfoReducer,
  productQuestionsReducer,
  productReviewsReducer,
  reviewTypesReducer,
} from './product/reducer';
import {promotionReducer} from './promotion/reducer';
import {searchHistoryReducer, searchSuggestionsReducer} from './search/reducer';
import {authReducer} from './session/reducer';
import {storesInfoReducer} from './stores/reducer';
import {UserPreferencesReducer} from './userPreferences/reducer';
import {wishlistInfoReducer} from './wishlist/reducer';

/**
 * The keys are the names under which the selectors find each slice, and they needn't match the
 * folders: `reservation` comes from older/reservation and `authInfo` from session. Features such
 * as product and search fill several keys, whose states are separate. Renaming a key changes
 * `RootState`, and the selectors that read it must follow.
 */
export const rootReducer = combineReducers({
  productFeeds: productsFeedsReducer,
  homeData: homeDataReducer,
  promotionData: promotionReducer,
  productsList: productsListReducer,
  filtersList: filtersListReducer,
  productInfo: productInfoReducer,
  productReviews: productReviewsReducer,
  productQuestions: productQuestionsReducer,
  historyList: historyListReducer,
  otherProducts: otherProductsReducer,
  dataObservers: dataObserversReducer,
  reservation: reserveToStoreReducer,
  searchSuggestions: searchSuggestionsReducer,
  authInfo: authReducer,
  accountInfo: accountReducer,
  cartInfo: cartInfoReducer,
  wishlistInfo: wishlistInfoReducer,
  storesInfo: storesInfoReducer,
  compareProductsInfo: compareProductsReducer,
  generalInfo: generalReducer,
  reviewTypes: reviewTypesReducer,
  userPreferences: UserPreferencesReducer,
  searchHistory: searchHistoryReducer,
  cartSelection: cartSelectionsReducer,
  globalConfig: globalConfigReducer,
});

/**
 * Derived from the reducers, so a new slice is typed here without a second declaration.
 */
export type RootState = ReturnType<typeof rootReducer>;
/**
 * The second parameter of the combined reducer: the actions that the slice reducers accept.
 */
export type AppAction = Parameters<typeof rootReducer>[1];
