import {call, put} from 'typed-redux-saga';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartAnswer} from '@/models/cart';

import {loadingFinish} from '../general/actions';
import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import * as actions from './actions';
import {changeCart} from './changeCart';
import * as types from './types';
import type {CartItemBody} from './types';

const CART_ITEM_PATH = '/checkout/cart/item';

const postCartItem = (item: CartItemBody) =>
  changeCart(() => orvikAxiosInstance.post<CartAnswer>(CART_ITEM_PATH, item));
const removeCartItem = (options: {data: CartItemBody}) =>
  changeCart(() => orvikAxiosInstance.delete<CartAnswer>(CART_ITEM_PATH, options));

export function* addToCart({payload}: ReturnType<typeof actions.addToCartStart>) {
  try {
    yield* call(postCartItem, payload);
    yield* put(actions.addToCartSuccess());
  } catch (error) {
    logFailure('The product was not added', error);
  }
}

export function* addExtraService({payload}: ReturnType<typeof actions.addExtraServiceStart>) {
  try {
    yield* put(actions.addExtraServiceSuccess(yield* call(postCartItem, payload)));
  } catch (error) {
    logFailure('The service was not added', error);
  }
}

/** In one call: a later action ends the run that waits for it, but not what was begun. */
async function postCartItems(items: CartItemBody[]) {
  for (const item of items) {
    await postCartItem(item);
  }
}

export function* addExtraServices({payload}: ReturnType<typeof actions.addExtraServicesStart>) {
  const sku = payload[0]?.productSku ?? '';
  yield* put(actions.updateLoadingCart({loading: true, sku}));
  try {
    yield* call(postCartItems, payload);
  } catch (error) {
    logFailure('The services were not added', error);
  } finally {
    yield* put(actions.updateLoadingCart({loading: false, sku}));
    yield* put(loadingFinish());
  }
}

export function* deleteExtraService({payload}: ReturnType<typeof actions.deleteExtraServiceStart>) {
  try {
    yield* put(actions.deleteExtraServiceSuccess(yield* call(removeCartItem, payload)));
  } catch (error) {
    logFailure('The service was not removed', error);
  }
}

export const addToCartStart = watchLatest(types.ADD_TO_CART_START, addToCart);
export const addExtraServiceStart = watchLatest(types.ADD_EXTRASERVICE_START, addExtraService);
export const addExtraServicesStart = watchLatest(types.ADD_EXTRASERVICES_START, addExtraServices);
export const deleteExtraServiceStart = watchLatest(types.DELETE_EXTRASERVICE_START, deleteExtraService);
