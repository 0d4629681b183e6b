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

/** A build without the service's account file has no project to report to. */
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
  // The service's own function for purchases refuses all that differs from its idea of an item.
  logPurchase: purchase => sendEvent('purchase', purchase),
  setUserId: id => withAnalytics(analytics => setUserId(analytics, id)),
};
