import {useRef} from 'react';

/** Ignores Back for a moment after a sheet has opened, so that it doesn't close the page too. */
const LOCK_TIME = 500; // ms

export function useBackLock() {
  const isLocked = useRef(false);
  return {
    /** An `onBack` for `Screen`: returns true to keep the page open. */
    keepsPageOpen: () => isLocked.current,
    disableBackAction: () => {
      isLocked.current = true;
      setTimeout(() => {
        isLocked.current = false;
      }, LOCK_TIME);
    },
  };
}
