import {useEffect, useState} from 'react';

const PLACEHOLDER_TIME = 1000; // ms

/** Opened in another screen's place, a listing may be filled a moment later: until then it doesn't look empty. */
export function usePlaceholderWindow(isWanted = false) {
  const [isOpen, setIsOpen] = useState(isWanted);
  useEffect(() => {
    const end = setTimeout(() => setIsOpen(false), PLACEHOLDER_TIME);
    return () => clearTimeout(end);
  }, []);
  return isOpen;
}
