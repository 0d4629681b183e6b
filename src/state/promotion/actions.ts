import type {PromotionCampaignData} from '@/models/promotions';

import * as types from './types';

export const getPromotionSuccess = (payload: Pick<PromotionCampaignData, 'campaign'>) => ({
  type: types.GET_PROMOTION_SUCCESS,
  payload,
});
/** `hasEnded`: the campaign no longer exists. After other errors the current one is kept. */
export const getPromotionFail = (hasEnded: boolean) => ({
  type: types.GET_PROMOTION_FAIL,
  payload: {hasEnded},
});
export const checkPromotionTakeoverFinish = () => ({type: types.CHECK_PROMOTION_TAKEOVER_FINISH});
