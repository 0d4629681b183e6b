import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setConsent,
  setUserId,
  type Analytics,
} from '@react-native-firebase/analytics';
import {getApps} from '@react-native-firebase/app';

import {consentSignals} from './consentSignals';
import type {AnalyticsSdk} from './types';

/** Does nothing in builds without the service's account file. */
async function withAnalytics(report: (analytics: Analytics) => Promise<void>) {
  if (getApps().length > 0) {
    await report(getAnalytics());
  }
}

const sendEvent = (name: string, params?: object) =>
  withAnalytics(async analytics => {
    await logEvent(analytics, name, params as Record<string, unknown>);
  });

export const analyticsSdk: AnalyticsSdk = {
  setConsent: granted => withAnalytics(analytics => setConsent(analytics, consentSignals(granted))),
  setCollectionEnabled: enabled =>
    withAnalytics(analytics => setAnalyticsCollectionEnabled(analytics, enabled)),
  logEvent: sendEvent,
  // Not the service's function for purchases, which rejects items with custom fields.
  logPurchase: purchase => sendEvent('purchase', purchase),
  setUserId: id => withAnalytics(analytics => setUserId(analytics, id)),
};
