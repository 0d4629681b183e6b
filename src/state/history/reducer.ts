import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import {addToHistoryUtil} from './addToHistoryUtil';
import * as types from './types';
import type {HistoryList} from './types';

export function historyListReducer(
  state: HistoryList = {history: []},
  action: ActionOf<typeof actions>,
): HistoryList {
  switch (action.type) {
    case types.GET_HISTORY_PRODUCTS_SUCCESS:
      return {history: action.payload};
    case types.ADD_TO_HISTORY_SUCCESS: {
      const history = addToHistoryUtil(state.history, action.payload);
      return history === state.history ? state : {history};
    }
    default:
      return state;
  }
}
