import type {CustomerAddress} from '@/models/customer';

import * as types from './types';
import type {ConsultantModeCustomer} from './types';

export const getAddressesStart = () => ({type: types.GET_ADDRESSES_START});
export const getAddressesSuccess = (payload: CustomerAddress[] | undefined) => ({
  type: types.GET_ADDRESSES_SUCCESS,
  payload,
});
export const removeAddresses = () => ({type: types.REMOVE_ADDRESSES});
export const setConsultantModeCustomer = (payload: ConsultantModeCustomer | null) => ({
  type: types.SET_CONSULTANT_MODE_CUSTOMER,
  payload,
});
