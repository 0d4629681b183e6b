import {call, put} from 'typed-redux-saga';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartAnswer} from '@/models/cart';

import {loadingFinish} from '../general/actions';
import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import * as actions from './actions';
import {storeCartToken} from './cartToken';
import * as types from './types';
import type {CartItemBody} from './types';

const CART_ITEM_PATH = '/checkout/cart/item';

async function postCartItem(item: CartItemBody) {
  const {data} = await orvikAxiosInstance.post<CartAnswer>(CART_ITEM_PATH, item);
  storeCartToken(data.cart);
  return data;
}

async function removeCartItem(options: {data: CartItemBody}) {
  const {data} = await orvikAxiosInstance.delete<CartAnswer>(CART_ITEM_PATH, options);
  storeCartToken(data.cart);
  return data;
}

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

export function* addExtraServices({payload}: ReturnType<typeof actions.addExtraServicesStart>) {
  try {
    yield* put(actions.updateLoadingCart({loading: true, sku: payload[0].productSku ?? ''}));
    for (const service of payload) {
      yield* call(postCartItem, service);
    }
    yield* put(actions.updateCartStart());
  } catch (error) {
    logFailure('The services were not added', error);
  }
  yield* put(actions.updateLoadingCart(null));
  yield* put(loadingFinish());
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
