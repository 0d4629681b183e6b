/**
 * Runs the first call immediately. Of the calls during the following `window` ms only the last one runs, at the end
 * of the window.
 */
export function throttle<Args extends unknown[]>(call: (...args: Args) => void, window: number) {
  let isOpen = false;
  let waiting: Args | undefined;

  const open = () => {
    isOpen = true;
    setTimeout(() => {
      isOpen = false;
      if (waiting) {
        const args = waiting;
        waiting = undefined;
        open();
        call(...args);
      }
    }, window);
  };

  return (...args: Args) => {
    if (isOpen) {
      waiting = args;
      return;
    }
    open();
    call(...args);
  };
}
