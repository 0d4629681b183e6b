import {call, put} from 'typed-redux-saga';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';

import {loadingFinish} from '../general/actions';
import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import {getDonationFail, getDonationSuccess, setCartCount, setCartLoading} from './actions';
import {replaceCart} from './cartCopy';
import {hasStoredToken} from './cartToken';
import {readCart} from './readCart';
import * as types from './types';
import type {AnswerWithCart, DonationInfo} from './types';

async function getCartCountCall() {
  if (await hasStoredToken()) {
    const {data} = await orvikAxiosInstance.get<{data?: {count?: number}}>('/checkout/cart/products-count');
    return data.data?.count ?? 0;
  }
}

/** Uses the action's cart, or loads it. */
export function* updateCart({payload}: {type: string; payload?: AnswerWithCart}) {
  try {
    if (payload?.cart !== undefined) {
      yield* call(replaceCart, payload.cart);
    } else {
      yield* call(readCart);
    }
  } catch (error) {
    logFailure('The cart could not be read', error);
  }
  yield* put(loadingFinish());
  yield* put(setCartLoading(false));
}

export function* getCartCount() {
  try {
    const count = yield* call(getCartCountCall);
    if (count !== undefined) {
      yield* put(setCartCount(count));
    }
  } catch (error) {
    logFailure('Error getting cart count', error);
  }
}

export function* getDonationInfo() {
  try {
    const {data} = yield* call(() =>
      orvikAxiosInstance.get<DonationInfo | ''>(
        '/cms/blocks/?filter=identifier:velmar_catalog_product_services&filter=identifier:donatie_checkout_info_new',
      ),
    );
    if (data) {
      yield* put(getDonationSuccess(data));
    }
  } catch (error) {
    logFailure('The donation texts could not be read', error);
    yield* put(getDonationFail());
  }
}

export const updateCartStart = watchLatest(types.UPDATE_CART_START, updateCart);
export const getCartCountStart = watchLatest(types.GET_CART_COUNT_CALL, getCartCount);
export const getDonationInfoStart = watchLatest(types.GET_DONATION_START, getDonationInfo);
