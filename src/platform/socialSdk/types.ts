/** The network's standard app events. Purchases have a call of their own. */
type SocialEvent =
  | 'AddedToCart'
  | 'AddedToWishlist'
  | 'CompletedRegistration'
  | 'Contact'
  | 'Donate'
  | 'InitiatedCheckout'
  | 'Rated'
  | 'Searched'
  | 'ViewedContent';

export type SocialEventParams = Readonly<Record<string, unknown>>;

/** Until consent is granted, events are dropped; none is kept for later. */
export interface SocialSdk {
  setConsent(granted: boolean): void;
  setAdvertiserTrackingEnabled(enabled: boolean): void;
  logEvent(event: SocialEvent, params?: SocialEventParams): void;
  logPurchase(amount: number, currency: string, params?: SocialEventParams): void;
}
