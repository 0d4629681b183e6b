import {useRef} from 'react';

/** A press on Back that was meant for a sheet must not close the page with it. */
const LOCK_TIME = 500; // ms

export function useBackLock() {
  const isLocked = useRef(false);
  return {
    /** For `Screen`: true keeps the page open. */
    keepsPageOpen: () => isLocked.current,
    disableBackAction: () => {
      isLocked.current = true;
      setTimeout(() => {
        isLocked.current = false;
      }, LOCK_TIME);
    },
  };
}
