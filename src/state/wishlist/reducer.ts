import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {WishlistInfo} from './types';

const initialState: WishlistInfo = {wishlistInfo: null, wishlistIDs: null, addWishlistError: null};

export function wishlistInfoReducer(state = initialState, action: ActionOf<typeof actions>): WishlistInfo {
  switch (action.type) {
    case types.GET_WISHLIST_SUCCESS:
      return {...state, wishlistInfo: action.payload};
    case types.EMPTY_WISHLIST:
      return {...state, wishlistInfo: null};
    case types.GET_WISHLIST_IDS_SUCCESS:
      return {...state, wishlistIDs: action.payload};
    case types.GET_WISHLIST_IDS_CLEAR:
    case types.GET_WISHLIST_IDS_FAIL:
      return {...state, wishlistIDs: null};
    case types.ADD_WISHLIST_PRODUCT_FAIL:
      return {...state, addWishlistError: action.payload};
    default:
      return state;
  }
}
