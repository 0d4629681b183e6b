import {call, put} from 'typed-redux-saga';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Store} from '@/models/stores';

import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import {getRegionsSuccess, getStoresSuccess} from './actions';
import {GET_REGIONS_START, GET_STORES_START} from './types';
import type {RegionsAnswer} from './types';

export function* getRegions() {
  try {
    const {data} = yield* call(() => orvikAxiosInstance.get<RegionsAnswer>('cms/regions'));
    yield* put(getRegionsSuccess(data));
  } catch (error) {
    logFailure('The counties could not be read', error);
  }
}

export function* getStores() {
  try {
    const {data} = yield* call(() => orvikAxiosInstance.get<{stores: Store[]}>('cms/stores'));
    yield* put(getStoresSuccess(data.stores));
  } catch (error) {
    logFailure('The stores could not be read', error);
  }
}

export const getRegionsStart = watchLatest(GET_REGIONS_START, getRegions);
export const getStoresStart = watchLatest(GET_STORES_START, getStores);
