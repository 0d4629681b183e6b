import type {CustomerAddress} from '@/models/customer';

import * as types from './types';

export const getAddressesStart = () => ({type: types.GET_ADDRESSES_START});
export const getAddressesSuccess = (payload: CustomerAddress[] | undefined) => ({
  type: types.GET_ADDRESSES_SUCCESS,
  payload,
});
export const removeAddresses = () => ({type: types.REMOVE_ADDRESSES});
