import {useEffect, useRef, useState} from 'react';

import {showFailure} from '@/features/requests/showFailure';
import {useLock} from '@/features/requests/useLock';

interface Sending {
  request: () => Promise<unknown>;
  /** `wasOpen` is false when the form was closed meanwhile. Another one may be open then. */
  onSent: (wasOpen: boolean) => void;
  onFailure?: (error: unknown) => void;
}

/** Sends a form and then closes it. A press while the answer to an earlier one is awaited does nothing. */
export function useFormSending(close: () => void) {
  const lock = useLock();
  const [isSending, setIsSending] = useState(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const send = ({request, onSent, onFailure = showFailure}: Sending) =>
    lock(async () => {
      setIsSending(true);
      try {
        await request();
      } catch (error) {
        onFailure(error);
        return;
      } finally {
        setIsSending(false);
      }
      onSent(isOpen.current);
      if (isOpen.current) {
        close();
      }
    });

  return {isSending, send};
}
