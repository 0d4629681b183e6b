import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {AccountInfo} from './types';

export function accountReducer(state: AccountInfo = {}, action: ActionOf<typeof actions>): AccountInfo {
  switch (action.type) {
    case types.GET_ADDRESSES_SUCCESS:
      return {...state, addresses: action.payload};
    case types.REMOVE_ADDRESSES:
      return {};
    case types.SET_CONSULTANT_MODE_CUSTOMER:
      return {...state, consultantModeCustomer: action.payload};
    default:
      return state;
  }
}
