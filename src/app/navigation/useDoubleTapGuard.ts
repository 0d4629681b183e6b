import {useEffect, useRef} from 'react';

const DOUBLE_TAP = 400; // ms

/**
 * Ignores presses on the tab bar just after it reappears: the second tap of a double tap on a button at the bottom of
 * the previous screen would open a tab.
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
