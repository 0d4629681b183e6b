import * as types from './types';
import type {OffersAnswer} from './types';

export const getFeedsDataStart = () => ({type: types.GET_FEEDS_DATA_START});
export const getFeedsDataSuccess = (payload: OffersAnswer) => ({type: types.GET_FEEDS_DATA_SUCCESS, payload});
export const getFeedsDataFail = () => ({type: types.GET_FEEDS_DATA_FAIL});
export const getHomeDataStart = () => ({type: types.GET_HOME_DATA_START});
