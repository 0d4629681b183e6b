import {socialSdk} from '@/platform/socialSdk';

import {setFirebaseProductAddToCart, type CartEventInput} from './cartEvents';
import type {CommonEventParams} from './commonEventParams';
import {setFirebaseProductAddToWishlist, type ListContext, type TrackedProduct} from './productEvents';

// Functions with which screens report events. They return nothing and never throw.

export {trackCampaignFromDeeplink as trackDeepLink} from './campaignEvent';
export {
  setFirebaseAddPaymentInfo as trackAddPaymentInfo,
  setFirebaseAddShippingInfo as trackAddShippingInfo,
  setFirebaseBeginCheckout as trackBeginCheckout,
  setFirebaseProductRemoveFromCart as trackProductRemoveFromCart,
  setFirebaseViewCart as trackViewCart,
} from './cartEvents';
export {
  setFirebaseEmailSignUp as trackNewsletterEmailSignUp,
  setFirebaseFilterInteractions as trackFilterInteractions,
  setFirebaseLogin as trackLogin,
  setFirebaseScreenView as trackScreenView,
  setFirebaseSearchOpen as trackSearchOpen,
  setFirebaseSelectPromotion as trackSelectPromotion,
  setFirebaseSignUp as trackSignUp,
  setFirebaseSortInteractions as trackSortInteractions,
  setFirebaseViewPromotion as trackViewPromotion,
  setFirebaseViewSearchResults as trackViewSearchResults,
} from './interactionEvents';
export {
  setFirebaseProductClick as trackProductClick,
  setFirebaseProductRemoveFromWishlist as trackProductRemoveFromWishlist,
  setFirebaseProductView as trackProductView,
  setFirebaseViewProductsList as trackViewProductsList,
} from './productEvents';
export {setFirebaseOrderComplete as trackOrderComplete} from './purchaseEvent';

export function trackProductAddToCart(input: CartEventInput, common?: CommonEventParams) {
  setFirebaseProductAddToCart(input, common);
  if (input.payload) {
    socialSdk.logEvent('AddedToCart', input.payload);
  }
}

export function trackProductAddToWishlist(
  sku: string,
  product?: TrackedProduct | null,
  context?: ListContext,
  common?: CommonEventParams,
  categoryName?: string,
) {
  socialSdk.logEvent('AddedToWishlist', {sku});
  if (product) {
    setFirebaseProductAddToWishlist(product, context, common, categoryName);
  }
}
