import {useEffect, useRef} from 'react';

const DOUBLE_TAP = 400; // ms

/**
 * The bar comes back under the finger that pressed a button at the bottom of the screen above it: the second
 * half of a double tap must not open a tab.
 */
export function useDoubleTapGuard(isBarShown: boolean) {
  const shownAt = useRef(0);

  useEffect(() => {
    if (isBarShown) {
      return undefined;
    }
    return () => {
      shownAt.current = Date.now();
    };
  }, [isBarShown]);

  return {
    tabPress: (event: {preventDefault: () => void}) => {
      if (Date.now() - shownAt.current < DOUBLE_TAP) {
        event.preventDefault();
      }
    },
  };
}
