import {useEffect, useRef} from 'react';

import {type ChangeOptions, useChange} from '@/features/requests/useChange';

interface Sending {
  request: () => Promise<unknown>;
  /** `wasOpen` is false if the form was closed while sending; another one may be open by then. */
  onSent: (wasOpen: boolean) => void;
}

/** Sends a form and then closes it. Further presses are ignored while the request is pending. */
export function useFormSending(
  close: () => void,
  options?: Pick<ChangeOptions<Sending, unknown>, 'refreshes' | 'key'>,
) {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const {send, isBusy} = useChange(({request}: Sending) => request(), {
    ...options,
    onDone: (_, {onSent}) => {
      onSent(isOpen.current);
      if (isOpen.current) {
        close();
      }
    },
  });
  return {isSending: isBusy, send};
}
