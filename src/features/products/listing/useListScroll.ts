import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

import {useFeatureFlag} from '@/config/featureFlags';
import {retailMedia} from '@/platform/retailMedia';

/** Scroll offset from which the scroll-to-top button is shown. */
const FAR_FROM_TOP = 500;

/** For a `ProductsGrid`: its ref, and whether `ScrollToTop` is shown. */
export function useListScroll<Product>() {
  const listRef = useRef<FlashListRef<Product>>(null);
  const [isFarFromTop, setIsFarFromTop] = useState(false);
  const countsImpressions = useFeatureFlag().getFeatureFlagValue('footPrintsAI');

  return {
    listRef,
    isFarFromTop,
    scrollToTop: ({animated = true} = {}) => listRef.current?.scrollToOffset({offset: 0, animated}),
    /** For a list that mounts anew, and so starts at its top. */
    resetOffset: () => setIsFarFromTop(false),
    onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      setIsFarFromTop(nativeEvent.contentOffset.y > FAR_FROM_TOP);
      if (countsImpressions) {
        retailMedia.reportScroll(nativeEvent);
      }
    },
  };
}
