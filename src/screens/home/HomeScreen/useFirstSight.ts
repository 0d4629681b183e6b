import {startTransition, useEffect, useState} from 'react';

/** What the page's layout and its uncovering still take once its first sight is there. */
const PAUSE = 50; // ms

/** True until the page's first sight has been drawn: what lies below it would hold that back. */
export function useFirstSight(): boolean {
  const [isFirstSight, setIsFirstSight] = useState(true);
  useEffect(() => {
    const pause = setTimeout(() => startTransition(() => setIsFirstSight(false)), PAUSE);
    return () => clearTimeout(pause);
  }, []);
  return isFirstSight;
}
