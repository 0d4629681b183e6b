import {useEffectEvent, useLayoutEffect, type RefObject} from 'react';
import type {View} from 'react-native';

import {focusedElement} from '@/platform/screenFocus/focusedElement';
import {focusHeading, frontScreen} from '@/platform/screenFocus/frontScreen';

const FOCUSABLE =
  'a[href], button, input, select, textarea, iframe, [contenteditable="true"], [tabindex]:not([tabindex="-1"])';

/**
 * The library slides the sheet in from below a frame that hides what lies outside. To show a focused field there, the
 * browser would scroll that frame, and the sheet would stay too high.
 */
function keepFramesStill(sheet: HTMLElement) {
  for (let frame = sheet.parentElement; frame && frame !== document.body; frame = frame.parentElement) {
    if (getComputedStyle(frame).overflowY === 'hidden') {
      frame.style.overflow = 'clip';
    }
  }
}

/** What had the focus before each sheet. */
const openers = new WeakMap<Element, HTMLElement>();

/** Focuses the opener or, if that has closed with a sheet of its own, the opener of that sheet. */
function focusOpener(opener: HTMLElement): boolean {
  opener.focus({preventScroll: true});
  if (document.activeElement === opener) {
    return true;
  }
  const sheet = opener.closest('[role="dialog"]');
  const previous = sheet && openers.get(sheet);
  return previous ? focusOpener(previous) : false;
}

/** Gives an open sheet the focus, which can't leave it if it is modal, and restores it afterwards. */
export function useSheetFocus(container: RefObject<View | null>, isModal: boolean, onEscape: () => void) {
  const handleEscape = useEffectEvent(onEscape);

  useLayoutEffect(() => {
    const sheet = container.current as unknown as HTMLElement | null;
    if (!sheet) {
      return;
    }
    keepFramesStill(sheet);
    const screen = frontScreen.element;
    const opener = focusedElement();
    if (opener) {
      openers.set(sheet, opener);
    }
    if (!opener || !sheet.contains(opener)) {
      sheet.focus({preventScroll: true});
    }

    const handleKey = (event: KeyboardEvent) => {
      if (event.key === 'Tab') {
        if (isModal) {
          keepTabInside(sheet, event);
        }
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
      if (hasFocusMovedOn) {
        return;
      }
      const isOnAnotherScreen = frontScreen.element !== screen;
      if (frontScreen.element && (isOnAnotherScreen || (opener && !focusOpener(opener)))) {
        focusHeading(frontScreen.element);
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
