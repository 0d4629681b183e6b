import {type RefObject, useEffect, useRef} from 'react';
import type {ScrollView} from 'react-native';

/** Time for a group to collapse. */
const COLLAPSE_DELAY = 100; // ms

/** Scrolls the page to an offers group that expands, and back when one collapses. */
export function useOffersScroll(page: RefObject<ScrollView | null>) {
  const pageOffset = useRef(0);
  const blockOffset = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrollAfter = (delay: number, offset: () => number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => page.current?.scrollTo({y: offset(), animated: true}), delay);
  };

  return {
    savePageOffset: (y: number) => {
      pageOffset.current = y;
    },
    /** Where the block with the groups begins on the page. */
    saveBlockOffset: (y: number) => {
      blockOffset.current = y;
    },
    /** `y` is the group's offset within the block. */
    scrollToGroup: (y: number) => scrollAfter(0, () => blockOffset.current + y),
    restorePageOffset: () => scrollAfter(COLLAPSE_DELAY, () => pageOffset.current),
  };
}
