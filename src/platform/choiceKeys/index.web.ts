const PRESSED_BY_SPACE = '[role="checkbox"], [role="radio"], [role="switch"], [role="tab"]';

/**
 * Check boxes, radio buttons and tabs are pressed with the space bar. The touchables of React Native know it only
 * for buttons and would let the page scroll, so here it reaches them as the Enter key, which they know for all.
 */
function passOnAsEnter(event: KeyboardEvent) {
  const {target, type, repeat} = event;
  if (event.key === ' ' && target instanceof HTMLElement && target.matches(PRESSED_BY_SPACE)) {
    event.preventDefault();
    event.stopPropagation();
    target.dispatchEvent(new KeyboardEvent(type, {key: 'Enter', repeat, bubbles: true, cancelable: true}));
  }
}

const STEPS: Partial<Record<string, number>> = {ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1};

/** The arrow keys lead from one radio button to the next. They choose nothing, as many a choice closes its sheet. */
function moveToNextRadio(event: KeyboardEvent) {
  const {target, key, altKey, ctrlKey, metaKey} = event;
  // Together with these keys the arrows are the browser's: Alt and ArrowLeft go back.
  const step = altKey || ctrlKey || metaKey ? undefined : STEPS[key];
  if (!step || !(target instanceof HTMLElement) || !target.matches('[role="radio"]')) {
    return;
  }
  const group = target.closest('[role="radiogroup"], [role="dialog"], [role="main"]');
  const radios = [
    ...(group?.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled="true"])') ?? []),
  ];
  event.preventDefault();
  // After a click Safari would show no focus ring.
  radios.at((radios.indexOf(target) + step) % radios.length)?.focus({focusVisible: true});
}

window.addEventListener('keydown', passOnAsEnter, true);
window.addEventListener('keyup', passOnAsEnter, true);
window.addEventListener('keydown', moveToNextRadio);
