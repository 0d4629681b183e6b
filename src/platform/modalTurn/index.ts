import {useEffect, useState, useSyncExternalStore} from 'react';
import {Platform} from 'react-native';

import type {UseModalTurn} from './types';

/** In ms. The next modal would be refused, too, while the last one is still fading out. */
const CLOSING_DURATION = 500;

let turns: readonly {owner: object}[] = [];
const listeners = new Set<() => void>();

function setTurns(next: typeof turns) {
  turns = next;
  listeners.forEach(listener => listener());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Later modals wait until the returned function has been called. */
export function takeModalTurn(owner: object): () => void {
  const turn = {owner};
  setTurns([...turns, turn]);
  return () => void setTimeout(() => setTurns(turns.filter(other => other !== turn)), CLOSING_DURATION);
}

export const useModalTurn: UseModalTurn = isWanted => {
  const [owner] = useState(() => ({}));
  useEffect(() => (isWanted ? takeModalTurn(owner) : undefined), [isWanted, owner]);
  const isFirst = useSyncExternalStore(subscribe, () => turns[0]?.owner === owner);
  return isWanted && (isFirst || Platform.OS !== 'ios');
};
