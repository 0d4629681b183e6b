/*
 * Loads the counties and the stores, each on its own start action, so one can fail without the
 * other. A failure is logged and puts no action, so the store keeps what it had.
 */
import {call, put} from 'typed-redux-saga';

import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import {getRegionsSuccess, getStoresSuccess} from './actions';
import {requestRegions, requestStores} from './requests';
import {GET_REGIONS_START, GET_STORES_START} from './types';

export function* getRegions() {
  try {
    yield* put(getRegionsSuccess({regions: yield* call(requestRegions)}));
  } catch (error) {
    logFailure('The counties could not be read', error);
  }
}

export function* getStores() {
  try {
    // The inner call finishes first, so nothing is put if the request fails.
    yield* put(getStoresSuccess(yield* call(requestStores)));
  } catch (error) {
    logFailure('The stores could not be read', error);
  }
}

export const getRegionsStart = watchLatest(GET_REGIONS_START, getRegions);
export const getStoresStart = watchLatest(GET_STORES_START, getStores);
