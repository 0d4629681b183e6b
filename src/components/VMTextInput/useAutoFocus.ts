import {useEffect, useRef} from 'react';

import type {TextInput} from '@/theme/TextInput';

const AUTO_FOCUS_DELAY = 150; // ms

/** Focuses the input that gets the returned ref, a moment after it has appeared. */
export function useAutoFocus(autoFocus: boolean) {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    if (!autoFocus) {
      return;
    }
    const timer = setTimeout(() => input.current?.focus(), AUTO_FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [autoFocus]);
  return input;
}
