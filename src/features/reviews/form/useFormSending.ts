import {useEffect, useRef, useState} from 'react';

import {showFailure} from '@/features/requests/showFailure';
import {useLock} from '@/features/requests/useLock';

interface Sending {
  request: () => Promise<unknown>;
  /** `wasOpen` is false if the form was closed while sending; another one may be open by then. */
  onSent: (wasOpen: boolean) => void;
}

/** Sends a form and then closes it. Further presses are ignored while the request is pending. */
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

  const send = ({request, onSent}: Sending) =>
    lock(async () => {
      setIsSending(true);
      try {
        await request();
      } catch (error) {
        showFailure(error);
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
