import {useEffect, useRef, useState} from 'react';

import {useChange} from '@/features/requests/useChange';
import {useRequest} from '@/features/requests/useRequest';
import type {SavedPaymentCard} from '@/models/payments';

import {deleteCard, loadCards, makeDefault, savedCardsKey} from './savedCardRequests';

/** The customer's saved cards, with functions to change them. */
export function useSavedCards() {
  const {data: cards, isLoading, hasFailed, isReloading, reload} = useRequest(savedCardsKey, loadCards);
  const change = useChange(
    ({card, send}: {card: SavedPaymentCard; send: (card: SavedPaymentCard) => Promise<unknown>}) =>
      send(card),
    {refreshes: [savedCardsKey]},
  );
  /** A new card has been saved, but isn't in the list yet. */
  const [isExpecting, setIsExpecting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    cards,
    isLoading: isLoading || isExpecting,
    hasFailed,
    isReloading,
    reload: () => void reload(),
    busyCard: change.busyWith?.card,
    makeDefault: (card: SavedPaymentCard) => void change.send({card, send: makeDefault}),
    remove: (card: SavedPaymentCard) => void change.send({card, send: deleteCard}),
    reloadAfter: (delay: number) => {
      setIsExpecting(true);
      timer.current = setTimeout(() => void reload().finally(() => setIsExpecting(false)), delay);
    },
  };
}
