import {useLayoutEffect, type RefObject} from 'react';
import type {View} from 'react-native';

const FOCUSABLE =
  'a[href], button, input, select, textarea, iframe, [contenteditable="true"], [tabindex]:not([tabindex="-1"])';

/** Moves the focus into an opened sheet, keeps the Tab key inside it, and gives the focus back afterwards. */
export function useSheetFocus(container: RefObject<View | null>, isModal: boolean) {
  useLayoutEffect(() => {
    const sheet = container.current as unknown as HTMLElement | null;
    if (!sheet || !isModal) {
      return;
    }
    const opener = document.activeElement instanceof HTMLElement ? document.activeElement : null;
    if (!sheet.contains(opener)) {
      sheet.focus({preventScroll: true});
    }

    const keepTabInside = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') {
        return;
      }
      const stops = [...sheet.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
        element => element.offsetParent !== null && !element.matches(':disabled'),
      );
      const edge = event.shiftKey ? stops[0] : stops.at(-1);
      const isAtEdge =
        stops.length === 0 ||
        document.activeElement === edge ||
        (event.shiftKey && document.activeElement === sheet);
      if (isAtEdge) {
        event.preventDefault();
        (event.shiftKey ? stops.at(-1) : stops[0])?.focus();
      }
    };
    sheet.addEventListener('keydown', keepTabInside);

    return () => {
      sheet.removeEventListener('keydown', keepTabInside);
      const hasFocusMovedOn =
        document.activeElement !== document.body && !sheet.contains(document.activeElement);
      if (!hasFocusMovedOn && opener?.isConnected) {
        opener.focus({preventScroll: true});
      }
    };
  }, [container, isModal]);
}
