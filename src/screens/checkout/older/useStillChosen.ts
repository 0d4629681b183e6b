import {useEffect, useRef} from 'react';

/**
 * For a step's button, which opens the next step only if the choice was saved and the shopper hasn't selected anything
 * else while the request was pending.
 */
export function useStillChosen(choice: unknown) {
  const latest = useRef(choice);
  useEffect(() => {
    latest.current = choice;
  }, [choice]);
  return async (post: Promise<boolean>): Promise<boolean> => (await post) && latest.current === choice;
}
