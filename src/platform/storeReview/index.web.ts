import {notePlatformCall} from '@/platform/platformCalls';

import type {StoreReview} from './types';

export const storeReview: StoreReview = {
  isAvailable: async () => true,
  request: async () => {
    notePlatformCall('review', 'request');
    return true;
  },
};
