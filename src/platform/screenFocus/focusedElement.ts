let lastFocused: EventTarget | null = null;
document.addEventListener('focusin', event => (lastFocused = event.target));
document.addEventListener('focusout', () => (lastFocused = null));

/**
 * The element that has the focus, or had it until it was disabled: then browsers take the focus away without an event.
 * Buttons are disabled while they send.
 */
export function focusedElement(): HTMLElement | undefined {
  const element = document.activeElement === document.body ? lastFocused : document.activeElement;
  return element instanceof HTMLElement && element.isConnected ? element : undefined;
}
