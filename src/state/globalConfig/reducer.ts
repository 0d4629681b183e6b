import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {GlobalConfig} from './types';

const initialState: GlobalConfig = {
  globalConfig: null,
  newNotification: false,
  contactInfo: null,
  teleSalesConfig: null,
  adyenConfig: null,
  buyBackConfig: null,
};

export function globalConfigReducer(state = initialState, action: ActionOf<typeof actions>): GlobalConfig {
  switch (action.type) {
    case types.GET_GLOBAL_CONFIG_SUCCESS:
      return {...state, globalConfig: action.payload};
    case types.SET_NEW_NOTIFICATION:
      return {...state, newNotification: action.payload};
    case types.SET_CONTACT_INFO_CONFIG:
      return {...state, contactInfo: action.payload};
    case types.SET_TELESALES_CONFIG:
      return {...state, teleSalesConfig: action.payload};
    case types.SET_ADYEN_CONFIG:
      return {...state, adyenConfig: action.payload};
    case types.SET_BUYBACK_CONFIG:
      return {...state, buyBackConfig: action.payload};
    default:
      return state;
  }
}
