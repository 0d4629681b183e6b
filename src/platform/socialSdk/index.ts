import {Platform} from 'react-native';
import {AppEventsLogger, Settings} from 'react-native-fbsdk-next';

import {buildSettings} from '@/config/buildSettings';

import {publicParams} from './publicParams';
import type {SocialEventParams, SocialSdk} from './types';

const hasAccount = buildSettings.SOCIAL_APP_ID !== '' && buildSettings.SOCIAL_CLIENT_TOKEN !== '';

let isConsentGranted = false;

/** The network takes texts and numbers only, and reads its own lists from JSON text. */
function sdkParams(params: SocialEventParams): Record<string, string | number> {
  return Object.fromEntries(
    Object.entries(publicParams(params)).map(([key, value]) => [
      key,
      typeof value === 'string' || typeof value === 'number' ? value : JSON.stringify(value),
    ]),
  );
}

export const socialSdk: SocialSdk = {
  setConsent: granted => {
    isConsentGranted = granted && hasAccount;
    if (isConsentGranted) {
      Settings.initializeSDK();
      Settings.setAppID(buildSettings.SOCIAL_APP_ID);
      Settings.setClientToken(buildSettings.SOCIAL_CLIENT_TOKEN);
    }
  },
  setAdvertiserTrackingEnabled: enabled => {
    if (Platform.OS === 'ios' && hasAccount) {
      Settings.setAdvertiserTrackingEnabled(enabled).catch(() => undefined);
    }
  },
  logEvent: (event, params = {}) => {
    if (isConsentGranted) {
      AppEventsLogger.logEvent(AppEventsLogger.AppEvents[event], sdkParams(params));
    }
  },
  logPurchase: (amount, currency, params = {}) => {
    if (isConsentGranted) {
      AppEventsLogger.logPurchase(amount, currency, sdkParams(params));
    }
  },
};
