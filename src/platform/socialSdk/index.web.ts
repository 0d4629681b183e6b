import {notePlatformCall} from '@/platform/platformCalls';

import {publicParams} from './publicParams';
import type {SocialSdk} from './types';

let isConsentGranted = false;

export const socialSdk: SocialSdk = {
  setConsent: granted => {
    isConsentGranted = granted;
    notePlatformCall('social', 'setConsent', granted);
  },
  setAdvertiserTrackingEnabled: enabled =>
    notePlatformCall('social', 'setAdvertiserTrackingEnabled', enabled),
  logEvent: (event, params = {}) => {
    if (isConsentGranted) {
      notePlatformCall('social', 'logEvent', event, publicParams(params));
    }
  },
  logPurchase: (amount, currency, params = {}) => {
    if (isConsentGranted) {
      notePlatformCall('social', 'logPurchase', amount, currency, publicParams(params));
    }
  },
};
