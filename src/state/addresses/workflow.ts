import {call, put} from 'typed-redux-saga';

import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import {getAddressesSuccess} from './actions';
import {requestAddresses} from './requestAddresses';
import {GET_ADDRESSES_START} from './types';

export function* performGetAddresses() {
  try {
    yield* put(getAddressesSuccess(yield* call(requestAddresses)));
  } catch (error) {
    logFailure('The addresses could not be read', error);
  }
}

export const getAddressesStart = watchLatest(GET_ADDRESSES_START, performGetAddresses);
