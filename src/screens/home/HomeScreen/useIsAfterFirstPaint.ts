import {startTransition, useEffect, useState} from 'react';

/** Time for the browser's first layout and for the boot splash to go. */
const DELAY = 50; // ms

/** False at first. What is below the fold mounts once this is true, so that it doesn't delay the first paint. */
export function useIsAfterFirstPaint(): boolean {
  const [isAfterFirstPaint, setIsAfterFirstPaint] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsAfterFirstPaint(true)), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isAfterFirstPaint;
}
