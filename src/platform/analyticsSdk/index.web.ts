import {notePlatformCall} from '@/platform/platformCalls';

import {consentSignals} from './consentSignals';
import type {AnalyticsSdk} from './types';

/** Like the service itself, this side keeps nothing that happens while collection is off. */
let isCollecting = true;

function collect(call: string, ...args: unknown[]) {
  if (isCollecting) {
    notePlatformCall('analytics', call, ...args);
  }
}

export const analyticsSdk: AnalyticsSdk = {
  setConsent: async granted => notePlatformCall('analytics', 'setConsent', consentSignals(granted)),
  setCollectionEnabled: async enabled => {
    isCollecting = enabled;
    notePlatformCall('analytics', 'setCollectionEnabled', enabled);
  },
  logEvent: async (name, params) => collect('logEvent', name, params),
  logPurchase: async purchase => collect('logPurchase', purchase),
  setUserId: async id => notePlatformCall('analytics', 'setUserId', id),
};
