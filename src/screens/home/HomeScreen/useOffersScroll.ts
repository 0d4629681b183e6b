import {type RefObject, useEffect, useRef} from 'react';
import type {ScrollView} from 'react-native';

const CLOSING_PAUSE = 100; // ms

/** Brings an opened group of offers into sight, and keeps the page in place when one closes. */
export function useOffersScroll(page: RefObject<ScrollView | null>) {
  const offset = useRef(0);
  const blockTop = useRef(0);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pending.current), []);

  const scrollLater = (target: () => number, delay: number) => {
    clearTimeout(pending.current);
    pending.current = setTimeout(() => page.current?.scrollTo({y: target(), animated: true}), delay);
  };

  return {
    followPage: (y: number) => {
      offset.current = y;
    },
    placeBlock: (y: number) => {
      blockTop.current = y;
    },
    showGroup: (y: number) => scrollLater(() => blockTop.current + y, 0),
    keepPlace: () => scrollLater(() => offset.current, CLOSING_PAUSE),
  };
}
