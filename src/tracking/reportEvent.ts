import {Services} from '@/gateway/services/Services';

import type {CommonEventParams} from './commonEventParams';
import {isTrackingAllowed} from './isTrackingAllowed';

/** An error in an event's data must not interrupt the shopper. */
export function withoutFailing(report: () => void) {
  try {
    report();
  } catch (error) {
    console.warn('An event was not reported:', error);
  }
}

/** Describes and sends an event, unless the system refused tracking. */
export function reportEvent(name: string, common: CommonEventParams | undefined, describe: () => object) {
  if (isTrackingAllowed()) {
    withoutFailing(() => {
      Services.analyticsService.logEvent(name, {...common, ...describe()});
    });
  }
}
