import {requireOptionalNativeModule} from 'expo';

import type {StoreReview} from './types';

interface NativeStoreReview {
  isAvailableAsync(): Promise<boolean>;
  requestReview(): Promise<void>;
}

const nativeReview = requireOptionalNativeModule<NativeStoreReview>('ExpoStoreReview');

export const storeReview: StoreReview = {
  isAvailable: async () => (await nativeReview?.isAvailableAsync()) ?? false,
  request: async () => {
    if (!nativeReview) {
      return false;
    }
    await nativeReview.requestReview();
    return true;
  },
};
