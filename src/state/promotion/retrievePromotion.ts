import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {PromotionCampaignData} from '@/models/promotions';

export const CURRENT_CAMPAIGN_PATH = 'promo/campaign/?include_products=1';

/** Doesn't change the store, so it is also used to check whether the backend is available again. */
export const retrievePromotion = (path: string = CURRENT_CAMPAIGN_PATH) =>
  orvikAxiosInstance.get<PromotionCampaignData>(path);
