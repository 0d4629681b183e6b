import {isKeldaEdition} from '@/config/buildSettings';
import {Services} from '@/gateway/services/Services';
import {FirebaseEvent} from '@/tracking/eventNames';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

/** The home page's name in promotion events. */
export const HOME_PAGE_PROMOTION = isKeldaEdition ? 'KELDARO - HOMEPAGE' : 'VELMAR - HOMEPAGE';

interface PromotionEvent {
  promotion_name: string;
  creative_name?: string;
  creative_slot: number;
}

/** Reports the home page's banners. Only in these events the common parameters are a nested record. */
export function useHomePromotionEvents() {
  const {commonEventParams} = useFirebaseEvents();
  const report = (name: string, event: PromotionEvent, location: string) => {
    Services.analyticsService.logEvent(name, {...event, events: commonEventParams(location, 'home')});
  };
  return {
    reportViewPromotion: (event: PromotionEvent, location = event.promotion_name) =>
      report(FirebaseEvent.viewPromotion, event, location),
    reportSelectPromotion: (event: PromotionEvent, location = event.promotion_name) =>
      report(FirebaseEvent.selectPromotion, event, location),
  };
}
