import {Platform} from 'react-native';

import {buildSettings} from '@/config/buildSettings';

import {publicParams} from './publicParams';
import type {SocialEventParams, SocialSdk} from './types';

const hasAccount = buildSettings.SOCIAL_APP_ID !== '' && buildSettings.SOCIAL_CLIENT_TOKEN !== '';

/** Only for builds with an account: without one, the network's module fails as soon as it is imported. */
const loadSdk = () => require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next');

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
      const {Settings} = loadSdk();
      Settings.initializeSDK();
      Settings.setAppID(buildSettings.SOCIAL_APP_ID);
      Settings.setClientToken(buildSettings.SOCIAL_CLIENT_TOKEN);
    }
  },
  setAdvertiserTrackingEnabled: enabled => {
    if (Platform.OS === 'ios' && hasAccount) {
      loadSdk()
        .Settings.setAdvertiserTrackingEnabled(enabled)
        .catch(() => undefined);
    }
  },
  logEvent: (event, params = {}) => {
    if (isConsentGranted) {
      const {AppEventsLogger} = loadSdk();
      AppEventsLogger.logEvent(AppEventsLogger.AppEvents[event], sdkParams(params));
    }
  },
  logPurchase: (amount, currency, params = {}) => {
    if (isConsentGranted) {
      loadSdk().AppEventsLogger.logPurchase(amount, currency, sdkParams(params));
    }
  },
};
