import {type RefObject, useEffect, useLayoutEffect, useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollView, View} from 'react-native';

import {SMALL_SIZE} from '@/theme/scaling';

/** Scroll offset at which the header is no longer visible. */
const HEADER_BLOCK_END = 500;
/** Time for a group of accessories to collapse. */
const CLOSING_TIME = 100; // ms

type PageSection = 'reviews' | 'resealed' | 'instalments' | 'related' | 'voucher';

/** Scrolls to the page's sections, and tracks the scroll position. */
export function usePageScroll(offsetRef: RefObject<number>) {
  const scrollView = useRef<ScrollView>(null);
  const sections = useRef<{[section in PageSection]?: View | null}>({});
  const pendingScroll = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isPastHeaderBlock, setIsPastHeaderBlock] = useState(false);
  const [showsPageEnd, setShowsPageEnd] = useState(false);

  useLayoutEffect(() => {
    if (offsetRef.current > 0) {
      scrollView.current?.scrollTo({y: offsetRef.current, animated: false});
    }
  }, [offsetRef]);
  useEffect(() => () => clearTimeout(pendingScroll.current), []);

  const scrollTo = (y: number) => scrollView.current?.scrollTo({y, animated: true});

  /** Measured on demand, because the content above may have grown since the last layout. */
  const topOf = (section: PageSection): number | undefined => {
    const frame = (scrollView.current as unknown as View | null)?.getBoundingClientRect?.();
    const top = sections.current[section]?.getBoundingClientRect?.().top;
    return frame && top !== undefined ? offsetRef.current + top - frame.top : undefined;
  };

  const scrollLater = (delay: number, y: () => number | undefined) => {
    clearTimeout(pendingScroll.current);
    pendingScroll.current = setTimeout(() => {
      const position = y();
      if (position !== undefined) {
        scrollTo(position);
      }
    }, delay);
  };

  return {
    scrollViewRef: (view: ScrollView | null) => {
      scrollView.current = view;
    },
    sectionRef: (section: PageSection) => (view: View | null) => {
      sections.current[section] = view;
    },
    onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      offsetRef.current = nativeEvent.contentOffset.y;
      const isPast = offsetRef.current > HEADER_BLOCK_END;
      setIsPastHeaderBlock(isPast);
      const {contentSize, layoutMeasurement} = nativeEvent;
      const below = contentSize.height - layoutMeasurement.height - offsetRef.current;
      if (isPast || below < layoutMeasurement.height / 2) {
        setShowsPageEnd(true);
      }
    },
    isPastHeaderBlock,
    /** Whether the last sections are close enough to be rendered. */
    showsPageEnd,
    scrollToSection: (section: PageSection) => {
      const top = topOf(section);
      if (top !== undefined) {
        scrollTo(top - SMALL_SIZE);
      }
    },
    /** Scrolls to an expanded group of accessories; `place` is its offset within the section. */
    showAccessories: (_index: number, place: number) =>
      scrollLater(0, () => {
        const top = topOf('related');
        return top === undefined ? undefined : top + place;
      }),
    leaveAccessories: () => {
      const before = offsetRef.current;
      scrollLater(CLOSING_TIME, () => before);
    },
  };
}

export type PageScroll = ReturnType<typeof usePageScroll>;
