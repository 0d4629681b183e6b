import {call, put} from 'typed-redux-saga';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CustomerAddress} from '@/models/customer';

import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import {getAddressesSuccess} from './actions';
import {GET_ADDRESSES_START} from './types';

export function* performGetAddresses() {
  try {
    const {data} = yield* call(() =>
      orvikAxiosInstance.get<{addresses?: CustomerAddress[]}>('/customer-management/address'),
    );
    yield* put(getAddressesSuccess(data.addresses));
  } catch (error) {
    logFailure('The addresses could not be read', error);
  }
}

export const getAddressesStart = watchLatest(GET_ADDRESSES_START, performGetAddresses);
