/*
 * Keeps the page of favourites apart from the skus of all favourites, so each can be loaded,
 * emptied or fail without touching the other.
 */
import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {WishlistInfo} from './types';

const initialState: WishlistInfo = {
  wishlistInfo: null,
  hasWishlistFailed: false,
  wishlistIDs: null,
  addWishlistError: null,
};

export function wishlistInfoReducer(state = initialState, action: ActionOf<typeof actions>): WishlistInfo {
  switch (action.type) {
    case types.GET_WISHLIST_START:
      return {...state, hasWishlistFailed: false};
    case types.GET_WISHLIST_SUCCESS:
      return {...state, wishlistInfo: action.payload, hasWishlistFailed: false};
    case types.GET_WISHLIST_FAIL:
      // The page loaded before stays, beside the mark that it couldn't be renewed.
      return {...state, hasWishlistFailed: true};
    case types.EMPTY_WISHLIST:
      // Leaves the skus alone, which is why a sign-out also puts `getWishlistIdsClear`.
      return {...state, wishlistInfo: null, hasWishlistFailed: false};
    case types.GET_WISHLIST_IDS_SUCCESS:
      return {...state, wishlistIDs: action.payload};
    case types.GET_WISHLIST_IDS_CLEAR:
    case types.GET_WISHLIST_IDS_FAIL:
      // Unlike a failed page, failed skus are dropped.
      return {...state, wishlistIDs: null};
    case types.ADD_WISHLIST_PRODUCT_FAIL:
      return {...state, addWishlistError: action.payload};
    default:
      return state;
  }
}
