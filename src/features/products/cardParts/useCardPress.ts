import {useEffect, useRef} from 'react';

import {rememberTappedCard} from '../tappedCard';
import type {CardProps} from './cardProps';

const DOUBLE_PRESS = 200; // ms
const COMPARE_PAUSE = 400; // ms

/** Opens the product of a card, but not shortly after a press on one of its buttons. `opensOnce` ignores double taps. */
export function useCardPress(card: CardProps, opensOnce = false) {
  const {onPress, compare} = card;
  // Read through a ref: depending on the whole card, the handlers would change with each render.
  const latestCard = useRef(card);
  useEffect(() => {
    latestCard.current = card;
  });
  const disabledUntil = useRef(0);
  const pause = (duration: number) => {
    disabledUntil.current = Math.max(disabledUntil.current, Date.now() + duration);
  };
  return {
    openProduct: () => {
      if (Date.now() >= disabledUntil.current) {
        pause(opensOnce ? DOUBLE_PRESS : 0);
        rememberTappedCard(latestCard.current);
        onPress?.();
      }
    },
    handleCompareAction: () => {
      pause(COMPARE_PAUSE);
      compare?.();
    },
    /** For buttons that show the loading layer: the second tap of a double tap would go through it and open the product. */
    ignoreDoublePress: () => pause(DOUBLE_PRESS),
  };
}
