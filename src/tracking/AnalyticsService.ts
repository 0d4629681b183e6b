import {Services, type AnalyticsSender} from '@/gateway/services/Services';
import {analyticsSdk} from '@/platform/analyticsSdk';
import {deviceInfo} from '@/platform/deviceInfo';
import {permissions} from '@/platform/permissions';
import type {PermissionStatus} from '@/platform/permissions/types';
import {socialSdk} from '@/platform/socialSdk';
import {setTrackingStatus} from '@/state/general/actions';
import {store} from '@/state/store';

async function askToTrack(): Promise<PermissionStatus> {
  if (Services.availabilityService.hasHuaweiServices || deviceInfo.platformName !== 'ios') {
    return 'granted';
  }
  const status = await permissions.request('tracking');
  if (status === 'granted') {
    socialSdk.setAdvertiserTrackingEnabled(true);
  }
  return status;
}

/** Sends all events to the analytics service. */
export class AnalyticsService implements AnalyticsSender {
  isAnalyticsEnabled = false;

  /** Rejects if the service refuses the event. Callers can ignore that. */
  logEvent(name: string, params?: object): Promise<void> {
    if (!this.isAnalyticsEnabled) {
      return Promise.resolve();
    }
    const sending = analyticsSdk.logEvent(name, params);
    sending.catch(() => undefined);
    return sending;
  }

  async logPurchase(purchase: object): Promise<void> {
    if (this.isAnalyticsEnabled) {
      analyticsSdk.logPurchase(purchase).catch(() => undefined);
    }
  }

  /**
   * Passes the consent to the service, which collects nothing without it. Events are only sent if the system allows
   * tracking. If a step fails, that setting stays unchanged.
   */
  async enableAnalytics(isConsentGranted: boolean): Promise<void> {
    try {
      await analyticsSdk.setConsent(isConsentGranted);
      await analyticsSdk.setCollectionEnabled(isConsentGranted);
      const status = await askToTrack();
      store.dispatch(setTrackingStatus(status));
      this.isAnalyticsEnabled = status === 'granted';
    } catch (error) {
      console.warn('The consent to analytics was not applied:', error);
    }
  }
}
