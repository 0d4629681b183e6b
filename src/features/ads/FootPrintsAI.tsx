/*
 * Asks the ad service for the ads of one category and shows them as a banner pager, or nothing.
 * The switch decides both whether a request is made and whether loaded ads are visible.
 */
import {useEffect, useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';

import {type DisplayAd, retailMedia} from '@/platform/retailMedia';

import {FootPrintsBanner} from './FootPrintsBanner';
import {useAdsSwitch} from './useAdsSwitch';

interface FootPrintsAIProps {
  categoryKey?: string;
  /** Margins, which apply only when there are ads. */
  style?: StyleProp<ViewStyle>;
}

/** The ads of a screen or category. Loaded once per mount. */
export function FootPrintsAI({categoryKey, style}: FootPrintsAIProps) {
  const hasAds = useAdsSwitch();
  const [ads, setAds] = useState<DisplayAd[]>([]);

  useEffect(() => {
    if (!hasAds) {
      return;
    }
    // Cleared on unmount or when the category or switch changes, so a late answer can't replace
    // newer ads.
    let isCurrent = true;
    retailMedia.getDisplayAds(categoryKey).then(
      answer => isCurrent && setAds(answer),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [hasAds, categoryKey]);

  // Loaded ads stay in the state after switching off, hence the second check of the switch.
  return hasAds && ads.length > 0 ? (
    <View style={style}>
      <FootPrintsBanner banners={ads} />
    </View>
  ) : null;
}
