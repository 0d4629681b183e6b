import {useState} from 'react';

function createLock() {
  let isTaken = false;
  return async (task: () => Promise<void>) => {
    if (isTaken) {
      return;
    }
    isTaken = true;
    try {
      await task();
    } finally {
      isTaken = false;
    }
  };
}

/** For submit buttons: the returned function runs an async task, and ignores further calls while it is pending. */
export const useLock = () => useState(createLock)[0];
