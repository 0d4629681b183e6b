import {useEffect, useRef} from 'react';

/**
 * For the button that sends a choice: answers whether the shop has it and the shopper hasn't chosen anything else since
 * the press. Only then the next step can open.
 */
export function useStillChosen(choice: unknown) {
  const latest = useRef(choice);
  useEffect(() => {
    latest.current = choice;
  }, [choice]);
  return async (post: Promise<boolean>): Promise<boolean> => (await post) && latest.current === choice;
}
