import {useEffect, useLayoutEffect, useRef} from 'react';

import {buildSettings} from '@/config/buildSettings';

import {focusedElement} from './focusedElement';
import {focusHeading, frontScreen} from './frontScreen';
import './keepFocusAboveBars';
import './keepFocusNear';
import type {UseScreenFocus} from './types';

// Modules are evaluated when they are first used. This one has to hear of the first focus already.
focusedElement();

/** The page itself begins at its top. Only screens that open later take the focus. */
let isFirstScreen = true;

/** A field with `autoFocus` or an open sheet may have the focus already. */
const hasOtherFocus = (screen: HTMLElement) =>
  screen.contains(document.activeElement) || document.querySelector('[aria-modal="true"]') !== null;

export const useScreenFocus: UseScreenFocus = (ref, isInFront, name) => {
  const leftAt = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const screen = ref.current as unknown as HTMLElement | null;
    if (!screen || !isInFront) {
      return;
    }
    frontScreen.element = screen;
    if (isFirstScreen) {
      isFirstScreen = false;
    } else if (!hasOtherFocus(screen)) {
      if (leftAt.current?.isConnected) {
        leftAt.current.focus({preventScroll: true});
      } else {
        focusHeading(screen);
      }
    }
    // At high zoom the page scrolls, too, and a new screen begins at its top.
    window.scrollTo(0, 0);
    return () => {
      const element = focusedElement();
      leftAt.current = element && screen.contains(element) ? element : undefined;
    };
  }, [ref, isInFront]);

  useEffect(() => {
    const screen = ref.current as unknown as HTMLElement | null;
    if (isInFront) {
      // The heading of some screens comes with their first answer.
      if (name && screen && document.activeElement === screen) {
        focusHeading(screen);
      }
      const shownName = name || screen?.querySelector('[aria-level="1"]')?.textContent;
      document.title = shownName ? `${shownName} - ${buildSettings.APP_NAME}` : buildSettings.APP_NAME;
    }
  }, [ref, isInFront, name]);
};
