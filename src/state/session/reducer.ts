/*
 * Keeps the customer who is signed in. A completed sign-in and newly read customer data both
 * replace the whole envelope, and a finished sign-out sets it to null.
 */
import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {AuthInfo} from './types';

const initialState: AuthInfo = {customer_data: null};

export function authReducer(state = initialState, action: ActionOf<typeof actions>): AuthInfo {
  switch (action.type) {
    case types.POST_LOGIN_SUCCESS:
    case types.SET_CUSTOMER_DATA:
      return {...state, customer_data: action.payload};
    case types.LOG_OUT_FINISH:
      return {...state, customer_data: null};
    default:
      return state;
  }
}
