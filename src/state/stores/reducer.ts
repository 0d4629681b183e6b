import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {RegionsInfo, StoresInfo} from './types';

type StoresAction = ActionOf<typeof actions>;

export function regionsInfoReducer(
  state: RegionsInfo = {regionsInfo: null},
  action: StoresAction,
): RegionsInfo {
  return action.type === types.GET_REGIONS_SUCCESS ? {regionsInfo: action.payload} : state;
}

export function storesInfoReducer(state: StoresInfo = {stores: null}, action: StoresAction): StoresInfo {
  return action.type === types.GET_STORES_SUCCESS ? {stores: action.payload} : state;
}
