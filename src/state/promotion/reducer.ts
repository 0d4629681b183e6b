import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {PromotionData} from './types';

const initialState: PromotionData = {
  campaign: null,
  category: null,
  context: null,
  products: [],
  tree: [],
  fetching: true,
  promoFilters: null,
};

export function promotionReducer(state = initialState, action: ActionOf<typeof actions>): PromotionData {
  switch (action.type) {
    case types.GET_PROMOTION_START:
      return {...state, fetching: true};
    case types.GET_PROMOTION_SUCCESS: {
      if (!action.payload) {
        return {...state, fetching: false};
      }
      const {campaign, category, context, products, tree} = action.payload;
      return {...state, campaign, category, context, products, tree, fetching: false};
    }
    case types.GET_PROMOTION_FAIL:
      return {...(action.payload.hasEnded ? initialState : state), fetching: false};
    case types.SAVE_PROMO_FILTERS:
      return {...state, promoFilters: action.payload.promoFilters};
    case types.RESET_PROMOTION:
      return initialState;
    default:
      return state;
  }
}
