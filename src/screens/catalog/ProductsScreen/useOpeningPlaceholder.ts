import {useEffect, useState} from 'react';

const DURATION = 1000; // ms

/** True for a moment after mounting: an empty listing then shows placeholders instead of its empty state. */
export function useOpeningPlaceholder(isEnabled = false) {
  const [isShown, setIsShown] = useState(isEnabled);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(false), DURATION);
    return () => clearTimeout(timer);
  }, []);
  return isShown;
}
