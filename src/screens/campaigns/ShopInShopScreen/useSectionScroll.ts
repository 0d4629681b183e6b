/*
 * Holds the refs of a page's scroll view and content, and scrolls by comparing measured positions.
 */
import {useRef} from 'react';
import type {ScrollView, View} from 'react-native';

const ROOM_ABOVE_SECTION = 50;

const topOf = (view: View | null) => view?.getBoundingClientRect().top ?? 0;

/** Scrolls a `BrandPage` to one of its sections. */
export function useSectionScroll() {
  const scrollViewRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null);
  return {
    /** Of the `BrandPage`. */
    refs: {scrollViewRef, contentRef},
    // The difference of the tops doesn't depend on the current scroll position: with the section
    // at 300 and the content at -400, it scrolls to 700 - 50 = 650.
    scrollToCategory: (section: View) =>
      scrollViewRef.current?.scrollTo({y: topOf(section) - topOf(contentRef.current) - ROOM_ABOVE_SECTION}),
  };
}
