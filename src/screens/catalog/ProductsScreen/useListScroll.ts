import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

import {useFeatureFlag} from '@/config/featureFlags';
import type {ProductListItem} from '@/models/catalogue';
import {retailMedia} from '@/platform/retailMedia';

/** Farther down than this the shopper is offered a way back to the top. */
const FAR_FROM_TOP = 500;

export function useListScroll() {
  const listRef = useRef<FlashListRef<ProductListItem>>(null);
  const [isFarFromTop, setIsFarFromTop] = useState(false);
  const countsImpressions = useFeatureFlag().getFeatureFlagValue('footPrintsAI');

  return {
    listRef,
    isFarFromTop,
    scrollToTop: () => listRef.current?.scrollToOffset({offset: 0, animated: true}),
    /** A new list starts at its top. */
    forgetPosition: () => setIsFarFromTop(false),
    onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      setIsFarFromTop(nativeEvent.contentOffset.y > FAR_FROM_TOP);
      if (countsImpressions) {
        retailMedia.reportScroll(nativeEvent);
      }
    },
  };
}
