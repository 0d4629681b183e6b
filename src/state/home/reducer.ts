import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {HomeData, ProductFeeds} from './types';

type HomeAction = ActionOf<typeof actions>;

const noFeeds: ProductFeeds = {containers: [], discounted: [], promoted: [], feedLoading: false};

export function productsFeedsReducer(state = noFeeds, action: HomeAction): ProductFeeds {
  switch (action.type) {
    case types.GET_FEEDS_DATA_START:
      return {...noFeeds, feedLoading: true};
    case types.GET_FEEDS_DATA_SUCCESS:
      return {
        containers: action.payload.top_offer_tabs,
        discounted: action.payload.promotions,
        promoted: action.payload.top_offer,
        feedLoading: false,
      };
    case types.GET_FEEDS_DATA_FAIL:
      return {...state, feedLoading: false};
    default:
      return state;
  }
}

const noHomeData: HomeData = {
  title: '',
  description: '',
  identifier: '',
  template: '',
  content: '',
  keywords: '',
  id: 0,
  banners: [],
  bannersLoading: false,
};

export function homeDataReducer(state = noHomeData, action: HomeAction): HomeData {
  return action.type === types.GET_HOME_DATA_START ? {...noHomeData, bannersLoading: true} : state;
}
