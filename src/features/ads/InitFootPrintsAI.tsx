import {useEffect} from 'react';

import {retailMedia} from '@/platform/retailMedia';

import {useAdsSwitch} from './useAdsSwitch';

let isStarted = false;

/** Initialises the ad service. It is tried once per app start. */
export function InitFootPrintsAI() {
  const hasAds = useAdsSwitch();

  useEffect(() => {
    if (hasAds && !isStarted) {
      isStarted = true;
      retailMedia.configure().catch(() => undefined);
    }
  }, [hasAds]);

  return null;
}
