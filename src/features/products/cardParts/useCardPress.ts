import {useRef} from 'react';

import {rememberTappedCard} from '../tappedCard';
import type {CardProps} from './cardProps';

const DOUBLE_PRESS = 200; // ms
const PAUSE_AFTER_COMPARE = 400; // ms

/**
 * Opens a card's product, except by a press that was meant for one of the card's buttons. `opensOnce` takes a
 * double press for one.
 */
export function useCardPress(card: CardProps, opensOnce = false) {
  const {onPress, compare} = card;
  const opensAgainAt = useRef(0);
  const pause = (duration: number) => {
    opensAgainAt.current = Math.max(opensAgainAt.current, Date.now() + duration);
  };
  return {
    openProduct: () => {
      if (Date.now() >= opensAgainAt.current) {
        pause(opensOnce ? DOUBLE_PRESS : 0);
        rememberTappedCard(card);
        onPress?.();
      }
    },
    handleCompareAction: () => {
      pause(PAUSE_AFTER_COMPARE);
      compare?.();
    },
    /** For a button that covers the card with its loading layer, where a second quick press would open the product. */
    ignoreDoublePress: () => pause(DOUBLE_PRESS),
  };
}
