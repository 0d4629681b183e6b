import type {PromotionCampaignData, PromotionFilterGroup} from '@/models/promotions';

export const GET_PROMOTION_START = 'GET_PROMOTION_START' as const;
export const GET_PROMOTION_SUCCESS = 'GET_PROMOTION_SUCCESS' as const;
export const GET_PROMOTION_FAIL = 'GET_PROMOTION_FAIL' as const;
export const SAVE_PROMO_FILTERS = 'SAVE_PROMO_FILTERS' as const;
export const RESET_PROMOTION = 'RESET_PROMOTION' as const;
export const CHECK_PROMOTION_TAKEOVER = 'CHECK_PROMOTION_TAKEOVER' as const;
export const CHECK_PROMOTION_TAKEOVER_FINISH = 'CHECK_PROMOTION_TAKEOVER_FINISH' as const;

/** Filter groups by the id of the campaign category that they belong to. */
export type PromoFilters = {[categoryId: string]: PromotionFilterGroup[]};

export type PromotionData = {
  campaign: PromotionCampaignData['campaign'];
  category: PromotionCampaignData['category'];
  context: unknown;
  products: PromotionCampaignData['products'];
  tree: PromotionCampaignData['tree'];
  /** True while a campaign loads, and until the first one has loaded. */
  fetching: boolean;
  promoFilters: PromoFilters | null;
};
