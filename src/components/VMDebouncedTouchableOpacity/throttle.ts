/**
 * Lets a first call through at once; calls that come while the window is open become one, made when it
 * closes with the arguments of the last of them.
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
