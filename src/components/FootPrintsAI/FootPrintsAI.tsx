import {useEffect, useState} from 'react';

import {type DisplayAd, retailMedia} from '@/platform/retailMedia';

import {FootPrintsBanner} from './FootPrintsBanner';
import {useAdsSwitch} from './useAdsSwitch';

/** Brands' ads for a screen, or for the category that it shows. Asked for once while the screen stays open. */
export function FootPrintsAI({categoryKey}: {categoryKey?: string}) {
  const hasAds = useAdsSwitch();
  const [ads, setAds] = useState<DisplayAd[]>([]);

  useEffect(() => {
    if (!hasAds) {
      return;
    }
    let isCurrent = true;
    retailMedia.getDisplayAds(categoryKey).then(
      answer => isCurrent && setAds(answer),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [hasAds, categoryKey]);

  return hasAds && ads.length > 0 ? <FootPrintsBanner banners={ads} /> : null;
}
