import {useEffect, type RefObject} from 'react';
import type {View} from 'react-native';

/** Props of the elements that the arrow keys move the focus to. */
export const arrowStop = {dataSet: {arrowStop: ''}};

const STEPS: Partial<Record<string, number>> = {ArrowDown: 1, ArrowUp: -1};

/** The up and down keys move the focus between the search field and the rows. */
export function useArrowKeys(container: RefObject<View | null>) {
  useEffect(() => {
    const screen = container.current as unknown as HTMLElement | null;
    const moveFocus = (event: KeyboardEvent) => {
      const step = STEPS[event.key];
      if (!step || !screen || event.isComposing) {
        return;
      }
      event.preventDefault();
      const stops = [...screen.querySelectorAll<HTMLElement>('input, [data-arrow-stop]')];
      const position = stops.findIndex(stop => stop === document.activeElement);
      // After a click Safari would show no focus ring.
      stops[position + step]?.focus({focusVisible: true});
    };
    screen?.addEventListener('keydown', moveFocus);
    return () => screen?.removeEventListener('keydown', moveFocus);
  }, [container]);
}
