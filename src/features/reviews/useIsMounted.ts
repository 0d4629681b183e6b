import {useEffect, useRef} from 'react';

/** Tells after an answer whether the form that waited for it still stands: another one may have taken its place. */
export function useIsMounted(): () => boolean {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
}
