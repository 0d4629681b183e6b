/*
 * Holds the current campaign and whether the first answer about it is still awaited.
 */
import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {PromotionData} from './types';

/**
 * Fetching starts as true, and both outcomes end it; no case here sets it again.
 */
const initialState: PromotionData = {campaign: null, fetching: true};

export function promotionReducer(state = initialState, action: ActionOf<typeof actions>): PromotionData {
  switch (action.type) {
    case types.GET_PROMOTION_SUCCESS:
      return {campaign: action.payload.campaign, fetching: false};
    case types.GET_PROMOTION_FAIL:
      // Only an ended campaign is removed; after other failures the known one stays.
      return {campaign: action.payload.hasEnded ? null : state.campaign, fetching: false};
    default:
      return state;
  }
}
