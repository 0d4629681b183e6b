import {notePlatformCall} from '@/platform/platformCalls';

import {consentSignals} from './consentSignals';
import type {AnalyticsSdk} from './types';

export const analyticsSdk: AnalyticsSdk = {
  setConsent: async granted => notePlatformCall('analytics', 'setConsent', consentSignals(granted)),
  setCollectionEnabled: async enabled => notePlatformCall('analytics', 'setCollectionEnabled', enabled),
  logEvent: async (name, params) => notePlatformCall('analytics', 'logEvent', name, params),
  logPurchase: async purchase => notePlatformCall('analytics', 'logPurchase', purchase),
  setUserId: async id => notePlatformCall('analytics', 'setUserId', id),
};
