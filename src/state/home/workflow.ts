import {call, put} from 'typed-redux-saga';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';

import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import {getFeedsDataFail, getFeedsDataSuccess} from './actions';
import {GET_FEEDS_DATA_START} from './types';
import type {OffersAnswer} from './types';

export function* fetchFeedsData() {
  try {
    const {data} = yield* call(() => orvikAxiosInstance.get<OffersAnswer>('/catalog/offers?info=7'));
    yield* put(getFeedsDataSuccess(data));
  } catch (error) {
    logFailure('The offers could not be read', error);
    yield* put(getFeedsDataFail());
  }
}

export const fetchFeedsDataStart = watchLatest(GET_FEEDS_DATA_START, fetchFeedsData);
