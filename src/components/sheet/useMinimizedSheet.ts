import {useRef, useState} from 'react';

import {useOnReturn} from '@/components/Screen/useOnReturn';

/**
 * For a sheet from which another screen opens: sheets stand above all screens, so it makes way, and is there again when
 * the shopper comes back. What was typed has to be kept outside of its content, which unmounts meanwhile.
 */
export function useMinimizedSheet(isOpen: boolean, onClose: () => void) {
  const [isMinimized, setIsMinimized] = useState(false);
  // A ref, because the sheet calls the `onClose` of an earlier render, whose state would be outdated.
  const isAway = useRef(false);
  useOnReturn(() => {
    isAway.current = false;
    setIsMinimized(false);
  });
  return {
    minimize: () => {
      isAway.current = true;
      setIsMinimized(true);
    },
    /** Of the sheet. */
    sheetProps: {visible: isOpen && !isMinimized, onClose: () => isAway.current || onClose()},
  };
}
