import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {PromotionCampaignData} from '@/models/promotions';

export const CURRENT_CAMPAIGN_PATH = 'promo/campaign/?include_products=1';

/** Changes nothing in the store, so it also serves to find out whether the gateway answers again. */
export const retrievePromotion = (path: string = CURRENT_CAMPAIGN_PATH) =>
  orvikAxiosInstance.get<PromotionCampaignData>(path);
