import {isAxiosError} from 'axios';
import {call, put, select, spawn} from 'typed-redux-saga';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {WishlistPage} from '@/models/cart';
import type {ErrorBody} from '@/models/common';

import {loadingFinish, setLoadingSku} from '../general/actions';
import {logFailure} from '../logFailure';
import {getLoadingSkuState, getLoadingState} from '../selectors';
import {POST_LOGIN_SUCCESS} from '../session/types';
import {watchLatest} from '../watchLatest';
import * as actions from './actions';
import * as types from './types';
import type {WishlistIds} from './types';

const addToWishlistCall = (sku: string) => orvikAxiosInstance.post('/checkout/wishlist/item', {sku});
const removeFromWishlistCall = (sku: string) => orvikAxiosInstance.delete(pathOf`/checkout/wishlist/${sku}`);

export function* getWishlist() {
  try {
    const {data} = yield* call(() => orvikAxiosInstance.get<WishlistPage>('/checkout/wishlist'));
    yield* put(actions.getWishlistSuccess(data));
  } catch (error) {
    logFailure('The favourites could not be read', error);
    yield* put(actions.getWishlistFail());
  }
}

export function* getWishlistIds({type}: {type: string}) {
  try {
    const {data} = yield* call(() => orvikAxiosInstance.get<WishlistIds>('/checkout/wishlist/all'));
    yield* put(actions.getWishlistIdsSuccess(data));
  } catch (error) {
    logFailure('The list of favourites could not be read', error);
  }
  // Shows the app-wide loader until the favourites have been reloaded.
  if (type === types.GET_WISHLIST_IDS_START) {
    yield* put(loadingFinish());
  }
}

/** Also after a failure: the backend may have made the change, or refused it because it was made before. */
function* showWishlist(changedSku: string) {
  const latestSku = yield* select(getLoadingSkuState);
  const hidesApp = yield* select(getLoadingState);
  if (latestSku && latestSku !== changedSku && !hidesApp) {
    // That change is pending, and will be followed by this. The app-wide loader can't wait for it.
    return;
  }
  yield* put(actions.getWishlistIdsStart());
  yield* put(actions.getWishlistStart());
  yield* put(setLoadingSku(null));
}

export function* addProductToWishlist({payload: sku}: ReturnType<typeof actions.addWishlistProductStart>) {
  try {
    yield* call(addToWishlistCall, sku);
    yield* put(actions.addWishlistProductSuccess());
  } catch (error) {
    const body = isAxiosError<ErrorBody>(error) ? error.response?.data : undefined;
    yield* put(actions.addWishlistProductFail(body ?? null));
    yield* put(loadingFinish());
  }
  yield* showWishlist(sku);
}

export function* removeProductFromWishlist({
  payload: sku,
}: ReturnType<typeof actions.removeWishlistProductStart>) {
  try {
    yield* call(removeFromWishlistCall, sku);
    yield* put(actions.removeWishlistProductSuccess());
  } catch (error) {
    logFailure('The favourite was not removed', error);
    yield* put(loadingFinish());
  }
  yield* showWishlist(sku);
}

export const getWishlistStart = watchLatest([POST_LOGIN_SUCCESS, types.GET_WISHLIST_START], getWishlist);
export const getWishlistIdsStart = watchLatest(
  [POST_LOGIN_SUCCESS, types.GET_WISHLIST_IDS_START],
  getWishlistIds,
);
/** Follows each change to its end: the backend may make an earlier one after a later one. */
const watchEach = <Action extends {type: string}>(type: string, worker: (action: Action) => Generator) =>
  watchLatest(type, function* (action: Action) {
    yield* spawn(worker, action);
  });

export const addProductToWishlistStart = watchEach(types.ADD_WISHLIST_PRODUCT_START, addProductToWishlist);
export const removeProductFromWishlistStart = watchEach(
  types.REMOVE_WISHLIST_PRODUCT_START,
  removeProductFromWishlist,
);
