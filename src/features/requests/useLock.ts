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

/** For buttons that send: a press while the answer to an earlier one is awaited does nothing. */
export const useLock = () => useState(createLock)[0];
