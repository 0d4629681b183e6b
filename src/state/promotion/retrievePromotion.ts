import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {PromotionCampaignData} from '@/models/promotions';

export const CURRENT_CAMPAIGN_PATH = 'promo/campaign/?include_products=1';

const send = (path: string) => orvikAxiosInstance.get<PromotionCampaignData>(path);

let prefetched: ReturnType<typeof send> | undefined;

/** For the start, which shows no screen before the campaign is known. */
export function prefetchCurrentCampaign() {
  prefetched = send(CURRENT_CAMPAIGN_PATH);
  // Whoever takes the answer handles the failure.
  prefetched.catch(() => undefined);
}

/** Doesn't change the store, so it is also used to check whether the backend is available again. */
export function retrievePromotion(path: string = CURRENT_CAMPAIGN_PATH) {
  if (prefetched && path === CURRENT_CAMPAIGN_PATH) {
    const answer = prefetched;
    // Later callers need a new one.
    prefetched = undefined;
    return answer;
  }
  return send(path);
}
