import {focusText, frontScreen} from './frontScreen';

/** The element that has the focus, or had it until it was disabled. */
let focused: Element | null = null;
let around: HTMLElement[] = [];

// A button that disappears with its press, such as "Seteaza ca magazin favorit", would leave the focus nowhere. Only
// Chromium sends an event for it.
const changesAround = new MutationObserver(() => {
  if (!focused || focused.isConnected) {
    return;
  }
  focused = null;
  setTimeout(() => {
    const rest = around.find(part => frontScreen.element?.contains(part));
    if (rest && document.activeElement === document.body) {
      focusText(rest);
    }
  });
});

document.addEventListener('focusin', ({target}) => {
  focused = target as Element;
  around = [];
  changesAround.disconnect();
  for (let part = focused.parentElement; part && part !== frontScreen.element; part = part.parentElement) {
    around.push(part);
    changesAround.observe(part, {childList: true});
  }
});

document.addEventListener('focusout', ({target}) => {
  // Chromium sends it before it removes the element.
  setTimeout(() => {
    if (focused === target && focused?.isConnected && !focused.matches(':focus, :disabled')) {
      focused = null;
    }
  });
});
