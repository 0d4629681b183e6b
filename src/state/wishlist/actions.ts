/*
 * Creates the actions for the page of favourites, for the skus of all favourites, and for adding
 * or removing one product. The start actions ask for a request, and the others report how it ended
 * or clear a part of the state.
 */
import type {WishlistPage} from '@/models/cart';
import type {ErrorBody} from '@/models/common';

import * as types from './types';
import type {WishlistIds} from './types';

export const getWishlistStart = () => ({type: types.GET_WISHLIST_START});
export const getWishlistSuccess = (payload: WishlistPage) => ({type: types.GET_WISHLIST_SUCCESS, payload});
export const getWishlistFail = () => ({type: types.GET_WISHLIST_FAIL});
export const emptyWishlist = () => ({type: types.EMPTY_WISHLIST});

export const getWishlistIdsStart = () => ({type: types.GET_WISHLIST_IDS_START});
export const getWishlistIdsSuccess = (payload: WishlistIds) => ({
  type: types.GET_WISHLIST_IDS_SUCCESS,
  payload,
});
export const getWishlistIdsClear = () => ({type: types.GET_WISHLIST_IDS_CLEAR});
export const getWishlistIdsFail = () => ({type: types.GET_WISHLIST_IDS_FAIL});

/**
 * The sku is passed as it is, and is encoded only for the address of a request: A/1 becomes A%2F1
 * there.
 */
export const addWishlistProductStart = (sku: string) => ({
  type: types.ADD_WISHLIST_PRODUCT_START,
  payload: sku,
});
export const addWishlistProductSuccess = () => ({type: types.ADD_WISHLIST_PRODUCT_SUCCESS});
/**
 * The payload is the body of the shop's refusal, or null if there was no answer.
 */
export const addWishlistProductFail = (payload: ErrorBody | null) => ({
  type: types.ADD_WISHLIST_PRODUCT_FAIL,
  payload,
});
export const removeWishlistProductStart = (sku: string) => ({
  type: types.REMOVE_WISHLIST_PRODUCT_START,
  payload: sku,
});
export const removeWishlistProductSuccess = () => ({type: types.REMOVE_WISHLIST_PRODUCT_SUCCESS});
