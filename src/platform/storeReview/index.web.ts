import type {StoreReview} from './types';

/** A web page has no app store. */
export const storeReview: StoreReview = {
  isAvailable: async () => false,
  request: async () => false,
};
