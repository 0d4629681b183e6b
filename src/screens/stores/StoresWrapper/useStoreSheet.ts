import {useEffect, useRef, useState} from 'react';

import type {Store} from '@/models/stores';

/** Between a sheet that closes and the next one, in ms. */
const CHANGE_TIME = 1000;
/** Back is ignored while a pressed store's sheet is on its way, in ms. */
const BACK_LOCK = 1500;

/** The sheet of the store whose marker was pressed last. */
export function useStoreSheet() {
  const [store, setStore] = useState<Store>();
  const [isOpen, setIsOpen] = useState(false);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  const closedAt = useRef(-Infinity);
  const pressedAt = useRef(-Infinity);

  useEffect(() => () => clearTimeout(opening.current), []);

  const close = () => {
    clearTimeout(opening.current);
    setIsOpen(false);
  };

  return {
    /** Stays while its sheet closes. */
    store,
    isOpen,
    close,
    /** For a sheet that has closed, by a swipe for example. The next one may be on its way already. */
    noteClosed: () => setIsOpen(false),
    open: (pressed: Store) => {
      const now = Date.now();
      pressedAt.current = now;
      if (isOpen) {
        closedAt.current = now;
      }
      close();
      opening.current = setTimeout(
        () => {
          setStore(pressed);
          setIsOpen(true);
        },
        Math.max(0, closedAt.current + CHANGE_TIME - now),
      );
    },
    isOnItsWay: () => Date.now() < pressedAt.current + BACK_LOCK,
  };
}
