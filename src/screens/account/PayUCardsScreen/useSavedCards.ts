import {useEffect, useRef, useState} from 'react';

import {showFailure} from '@/features/requests/showFailure';
import {useLock} from '@/features/requests/useLock';
import {useRequest} from '@/features/requests/useRequest';
import type {SavedPaymentCard} from '@/models/payments';

import {deleteCard, loadCards, makeDefault} from './savedCardRequests';

/** The customer's saved cards, with functions to change them. */
export function useSavedCards() {
  const {data: cards, isLoading, hasFailed, isReloading, reload} = useRequest(['savedCards'], loadCards);
  const runAlone = useLock();
  const [busyCard, setBusyCard] = useState<SavedPaymentCard>();
  /** A new card has been saved, but isn't in the list yet. */
  const [isExpecting, setIsExpecting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const change = (card: SavedPaymentCard, send: (card: SavedPaymentCard) => Promise<unknown>) =>
    runAlone(async () => {
      setBusyCard(card);
      try {
        await send(card);
        await reload();
      } catch (error) {
        showFailure(error);
      }
      setBusyCard(undefined);
    });

  return {
    cards,
    isLoading: isLoading || isExpecting,
    hasFailed,
    isReloading,
    reload: () => void reload(),
    busyCard,
    makeDefault: (card: SavedPaymentCard) => void change(card, makeDefault),
    remove: (card: SavedPaymentCard) => void change(card, deleteCard),
    reloadAfter: (delay: number) => {
      setIsExpecting(true);
      timer.current = setTimeout(() => void reload().finally(() => setIsExpecting(false)), delay);
    },
  };
}
