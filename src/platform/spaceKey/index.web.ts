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

window.addEventListener('keydown', passOnAsEnter, true);
window.addEventListener('keyup', passOnAsEnter, true);
