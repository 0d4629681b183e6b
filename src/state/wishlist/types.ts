/*
 * The action types and the state of the favourites, which consists of a page of products and the
 * skus of all favourites.
 */
import type {WishlistPage} from '@/models/cart';
import type {ErrorBody} from '@/models/common';

export const GET_WISHLIST_START = 'GET_WISHLIST_START' as const;
export const GET_WISHLIST_SUCCESS = 'GET_WISHLIST_SUCCESS' as const;
export const GET_WISHLIST_FAIL = 'GET_WISHLIST_FAIL' as const;
export const EMPTY_WISHLIST = 'EMPTY_WISHLIST' as const;
export const GET_WISHLIST_IDS_START = 'GET_WISHLIST_IDS_START' as const;
export const GET_WISHLIST_IDS_SUCCESS = 'GET_WISHLIST_IDS_SUCCESS' as const;
export const GET_WISHLIST_IDS_CLEAR = 'GET_WISHLIST_IDS_CLEAR' as const;
export const GET_WISHLIST_IDS_FAIL = 'GET_WISHLIST_IDS_FAIL' as const;

/**
 * Of these five, the reducer handles only the failure to add. A successful change reaches the
 * state when the favourites are read again.
 */
export const ADD_WISHLIST_PRODUCT_START = 'ADD_WISHLIST_PRODUCT_START' as const;
export const ADD_WISHLIST_PRODUCT_SUCCESS = 'ADD_WISHLIST_PRODUCT_SUCCESS' as const;
export const ADD_WISHLIST_PRODUCT_FAIL = 'ADD_WISHLIST_PRODUCT_FAIL' as const;
export const REMOVE_WISHLIST_PRODUCT_START = 'REMOVE_WISHLIST_PRODUCT_START' as const;
export const REMOVE_WISHLIST_PRODUCT_SUCCESS = 'REMOVE_WISHLIST_PRODUCT_SUCCESS' as const;

/** The skus of all favourites. */
export type WishlistIds = {skus: string[]};

export type WishlistInfo = {
  /** The first page. */
  wishlistInfo: WishlistPage | null;
  /** The last request for it failed. */
  hasWishlistFailed: boolean;
  /**
   * Null while the skus are unknown, whereas an empty list means that the customer has no
   * favourites.
   */
  wishlistIDs: WishlistIds | null;
  /**
   * The shop's answer to a refused addition, such as its message, or null if none came.
   */
  addWishlistError: ErrorBody | null;
};
