import {type RefObject, useEffect, useLayoutEffect, useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollView, View} from 'react-native';

import {SMALL_SIZE} from '@/theme/scaling';

/** From here on the header block has left the screen. */
const HEADER_BLOCK_END = 500;
/** A group of accessories closes before the page goes back. */
const CLOSING_TIME = 100; // ms

export type PageSection = 'reviews' | 'resealed' | 'instalments' | 'related' | 'voucher';

/** Scrolls the page to its sections, and tells how far it has been scrolled. */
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

  /** Measured when it is needed: what stands above a section may have grown since it was laid out. */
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
    /** The shopper has scrolled far enough for what stands last on the page. */
    showsPageEnd,
    scrollToSection: (section: PageSection) => {
      const top = topOf(section);
      if (top !== undefined) {
        scrollTo(top - SMALL_SIZE);
      }
    },
    /** Brings an opened group of accessories to the top; `place` is its place among them. */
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
