import {useEffect} from 'react';

import {retailMedia} from '@/platform/retailMedia';

import {useAdsSwitch} from './useAdsSwitch';

let isStarted = false;

/** Prepares the advertising service, at most once in a run, even if that fails. */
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
