import type {PromotionCampaignData} from '@/models/promotions';

import {CURRENT_CAMPAIGN_PATH} from './retrievePromotion';
import * as types from './types';
import type {PromoFilters} from './types';

/** `payload` is the path of a campaign or of one of its categories. */
export const getPromotionStart = (payload: string = CURRENT_CAMPAIGN_PATH) => ({
  type: types.GET_PROMOTION_START,
  payload,
});
export const getPromotionSuccess = (payload: PromotionCampaignData | null) => ({
  type: types.GET_PROMOTION_SUCCESS,
  payload,
});
/** `hasEnded`: the campaign no longer exists. After other errors the current one is kept. */
export const getPromotionFail = (hasEnded: boolean) => ({
  type: types.GET_PROMOTION_FAIL,
  payload: {hasEnded},
});
export const savePromoFilters = (promoFilters: PromoFilters | null) => ({
  type: types.SAVE_PROMO_FILTERS,
  payload: {promoFilters},
});
export const resetPromotion = () => ({type: types.RESET_PROMOTION});
export const checkPromotionTakeoverFinish = () => ({type: types.CHECK_PROMOTION_TAKEOVER_FINISH});
