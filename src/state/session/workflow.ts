/*
 * Runs the sagas that sign a customer in, restore the session at the start, take over a changed
 * profile and sign out. They change the store only by putting actions, and the customer gets there
 * through `postLoginSuccess` and `setUserInformation`. The watchers at the end connect each saga
 * to its action. A new action of the same type cancels a run that is still going, so of two quick
 * sign-ins only the later one reports its result.
 */
import {isAxiosError} from 'axios';
import {call, put, select} from 'typed-redux-saga';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {untilReachable} from '@/gateway/reachability';
import {Services} from '@/gateway/services/Services';
import {readCustomerToken, storeCustomerToken} from '@/gateway/storedTokens';
import {analyticsSdk} from '@/platform/analyticsSdk';
import {pushSdk} from '@/platform/pushSdk';

import {removeAddresses} from '../addresses/actions';
import {clearCartStart} from '../cart/actions';
import {resetCartSelection} from '../cartSelection/actions';
import {loadingFinish} from '../general/actions';
import {logFailure} from '../logFailure';
import {getAuthInfoState} from '../selectors';
import {watchLatest} from '../watchLatest';
import {
  initSession as checkCustomer,
  initSessionFinish,
  logOutUserFinish,
  postLoginFail,
  postLoginSuccess,
  setUserInformation,
} from './actions';
import type * as actions from './actions';
import {endCustomerSession} from './customerRequests';
import {leaveAccount} from './leaveAccount';
import {leaveCheckout} from './leaveCheckout';
import * as types from './types';
import type {CustomerEnvelope} from './types';
import {emptyWishlist, getWishlistIdsClear} from '../wishlist/actions';

export function* fetchLogin({payload}: ReturnType<typeof actions.postLoginStart>) {
  try {
    const {data} = yield* call(() => Services.authService.loginUser(payload));
    // Stored before the success is announced, because requests that follow the success need the
    // new token. If storing fails, the sign-in counts as failed.
    yield* call(storeCustomerToken, data.token);
    yield* put(postLoginSuccess({customer: data.customer}));
  } catch (error) {
    logFailure('Sign-in failed', error);
    yield* put(postLoginFail());
  }
}

/**
 * Restores the session from the token stored on the device. Requests already use that token, so if the customer can't
 * be loaded, this is repeated once the connection is back.
 */
export function* handleInitSession() {
  let isUnanswered = false;
  try {
    // Without a token nobody is asked for, and the check finishes at once.
    if (yield* call(readCustomerToken)) {
      const {data} = yield* call(() =>
        orvikAxiosInstance.get<Partial<CustomerEnvelope>>('/customer-management/customer'),
      );
      if (data?.customer) {
        // Keeps the additional fields of the response. Naming `customer` again tells the type
        // checker that it is present.
        const envelope = {...data, customer: data.customer};
        yield* put(setUserInformation(envelope));
        yield* put(postLoginSuccess(envelope));
      }
    }
  } catch (error) {
    // The token is kept for the next start.
    logFailure('The customer could not be read', error);
    // True only if no response came: a lost connection repeats the check, a 500 doesn't.
    isUnanswered = isAxiosError(error) && !error.response;
  }
  // Put after every outcome and before the wait below, so that whoever waits for the check isn't
  // held up until the connection returns.
  yield* put(initSessionFinish());
  if (isUnanswered) {
    yield* call(untilReachable, checkCustomer);
    // This action makes the watcher cancel the present run and begin a new one, so nothing may
    // follow it here.
    yield* put(checkCustomer());
  }
}

export function* handleLoggedData({payload}: ReturnType<typeof actions.handleLoggedData>) {
  yield* put(postLoginSuccess(payload));
  yield* put(loadingFinish());
}

export function* updateUserStateInfo({payload}: ReturnType<typeof actions.updateUserInformation>) {
  // A response that arrives after a sign-out must not sign the customer in again.
  if (yield* select(getAuthInfoState)) {
    yield* put(postLoginSuccess({...payload}));
    yield* put(setUserInformation(payload));
  }
}

export function* logOut() {
  // Comes before the store is emptied, so that a response to an older request can't fill it again.
  endCustomerSession();
  yield* put(logOutUserFinish());
  yield* put(emptyWishlist());
  yield* put(removeAddresses());
  yield* put(getWishlistIdsClear());
  yield* put(clearCartStart());
  yield* put(loadingFinish());
  yield* put(resetCartSelection());
  pushSdk.signOut();
  // Not awaited: a failure is logged and doesn't stop the steps after it.
  analyticsSdk.setUserId(null).catch(error => logFailure('Analytics still knows the customer', error));
  leaveAccount();
  leaveCheckout();
}

export const fetchLoginStart = watchLatest(types.POST_LOGIN_START, fetchLogin);
export const initSession = watchLatest(types.INIT_SESSION, handleInitSession);
export const handleLoggedDataStart = watchLatest(types.HANDLE_LOGGED_DATA, handleLoggedData);
export const logOutStart = watchLatest(types.LOG_OUT_START, logOut);
export const updateUserInformation = watchLatest(types.UPDATE_USER_INFORMATION, updateUserStateInfo);
