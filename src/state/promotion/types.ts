import type {PromotionCampaignData} from '@/models/promotions';

export const GET_PROMOTION_SUCCESS = 'GET_PROMOTION_SUCCESS' as const;
export const GET_PROMOTION_FAIL = 'GET_PROMOTION_FAIL' as const;
export const CHECK_PROMOTION_TAKEOVER = 'CHECK_PROMOTION_TAKEOVER' as const;
export const CHECK_PROMOTION_TAKEOVER_FINISH = 'CHECK_PROMOTION_TAKEOVER_FINISH' as const;

/** The shop's current campaign. A campaign's page loads its own. */
export type PromotionData = {
  campaign: PromotionCampaignData['campaign'];
  /** True until the first answer. */
  fetching: boolean;
};
