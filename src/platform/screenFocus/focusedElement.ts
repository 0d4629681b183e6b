let lastFocused: EventTarget | null = null;
document.addEventListener('focusin', ({target}) => (lastFocused = target));
document.addEventListener('focusout', ({target}) => {
  if (!(target as Element).matches(':disabled')) {
    lastFocused = null;
  }
});

/**
 * The element that has the focus, or had it until it was disabled, which takes the focus away in browsers. Buttons are
 * disabled while they send.
 */
export function focusedElement(): HTMLElement | undefined {
  const element = document.activeElement === document.body ? lastFocused : document.activeElement;
  return element instanceof HTMLElement && element.isConnected ? element : undefined;
}
