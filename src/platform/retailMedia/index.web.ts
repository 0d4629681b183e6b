/*
 * Records the setup, ad requests and visits in browsers, where the list of ads is always empty.
 * Layout and scroll reports leave no record.
 */
import {notePlatformCall} from '@/platform/platformCalls';

import type {RetailMedia} from './types';

export type {DisplayAd, RetailMedia} from './types';

export const retailMedia: RetailMedia = {
  configure: async () => notePlatformCall('ads', 'configure'),
  getDisplayAds: async categoryKey => {
    notePlatformCall('ads', 'getDisplayAds', categoryKey);
    return [];
  },
  reportVisit: ad => notePlatformCall('ads', 'reportVisit', ad),
  reportLayout: () => undefined,
  reportScroll: () => undefined,
};
