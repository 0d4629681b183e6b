import {useEffectEvent, useLayoutEffect, type RefObject} from 'react';
import type {View} from 'react-native';

import {focusedElement} from '@/platform/screenFocus/focusedElement';

const FOCUSABLE =
  'a[href], button, input, select, textarea, iframe, [contenteditable="true"], [tabindex]:not([tabindex="-1"])';

/** Traps the focus in an open sheet and restores it afterwards. */
export function useSheetFocus(container: RefObject<View | null>, isModal: boolean, onEscape: () => void) {
  const handleEscape = useEffectEvent(onEscape);

  useLayoutEffect(() => {
    const sheet = container.current as unknown as HTMLElement | null;
    if (!sheet || !isModal) {
      return;
    }
    const opener = focusedElement();
    if (!opener || !sheet.contains(opener)) {
      sheet.focus({preventScroll: true});
    }

    const handleKey = (event: KeyboardEvent) => {
      if (event.key === 'Tab') {
        keepTabInside(sheet, event);
      } else if (event.key === 'Escape' && isTextField(event.target) && !event.isComposing) {
        // Text inputs stop the event's propagation, so `hardwareBack` doesn't get it.
        event.preventDefault();
        handleEscape();
      }
    };
    sheet.addEventListener('keydown', handleKey);

    return () => {
      sheet.removeEventListener('keydown', handleKey);
      const hasFocusMovedOn =
        document.activeElement !== document.body && !sheet.contains(document.activeElement);
      if (!hasFocusMovedOn && opener?.isConnected) {
        opener.focus({preventScroll: true});
      }
    };
  }, [container, isModal]);
}

const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

function keepTabInside(sheet: HTMLElement, event: KeyboardEvent) {
  const focusable = [...sheet.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    element => element.offsetParent !== null && !element.matches(':disabled'),
  );
  const [edge, opposite] = event.shiftKey
    ? [focusable[0], focusable.at(-1)]
    : [focusable.at(-1), focusable[0]];
  const isAtEdge = document.activeElement === edge || (event.shiftKey && document.activeElement === sheet);
  if (isAtEdge || focusable.length === 0) {
    event.preventDefault();
    opposite?.focus();
  }
}
