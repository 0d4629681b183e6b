import type {LayoutChangeEvent, NativeScrollEvent} from 'react-native';

export interface DisplayAd {
  contentUrl: string;
  linkUrl?: string;
  campaignId: string;
  adId: string;
}

/** Brands' ads inside the app. Without the service there are none. */
export interface RetailMedia {
  configure(): Promise<void>;
  /** The ads of a screen, or of one category's screen. Fails while the service isn't configured. */
  getDisplayAds(categoryKey?: string): Promise<DisplayAd[]>;
  reportVisit(ad: DisplayAd): void;
  /** Screens report the ads' layout and scrolling, so that the service can measure their visibility. */
  reportLayout(layout: LayoutChangeEvent['nativeEvent']['layout']): void;
  reportScroll(scroll: NativeScrollEvent): void;
}
