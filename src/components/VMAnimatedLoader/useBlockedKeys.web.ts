/*
 * Listens on the layer's parent, since the covered buttons are inside it, beside the layer.
 */
import {useEffect, type RefObject} from 'react';
import type {View} from 'react-native';

/** Prevents Enter and Space from pressing the buttons under the layer. */
export function useBlockedKeys(layer: RefObject<View | null>, isShown: boolean) {
  useEffect(() => {
    const covered = (layer.current as unknown as HTMLElement | null)?.parentElement;
    if (!covered || !isShown) {
      return;
    }
    const hold = (event: KeyboardEvent) => {
      // A space in a text field is let through as typing, but Enter is held there too.
      const isTyped = event.key === ' ' && (event.target as HTMLElement).matches('input, textarea');
      if (event.key === 'Enter' || (event.key === ' ' && !isTyped)) {
        event.preventDefault();
        event.stopPropagation();
      }
    };
    // The capture phase comes before the handlers of the buttons inside, so stopping the event
    // keeps it from them.
    covered.addEventListener('keydown', hold, true);
    return () => covered.removeEventListener('keydown', hold, true);
  }, [layer, isShown]);
}
