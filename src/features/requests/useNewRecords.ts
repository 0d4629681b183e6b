import {useEffect, useEffectEvent, useRef} from 'react';

import type {Id} from '@/models/common';

/**
 * Remembers the latest records of a list, so that after a lost answer the new one can be told from them. The function
 * resolves with those that have come since; it rejects if the earlier ones aren't known.
 */
export function useNewRecords<Item extends {id: Id}>(loadLatest: () => Promise<Item[]>, isEnabled = true) {
  const known = useRef<Promise<Item[]>>(undefined);
  const remember = useEffectEvent(() => {
    known.current = loadLatest();
    // Only a lost answer needs them.
    known.current.catch(() => undefined);
  });
  useEffect(() => {
    if (isEnabled) {
      remember();
    }
  }, [isEnabled]);

  return async (): Promise<Item[]> => {
    const earlier = await known.current;
    if (!earlier) {
      throw new Error('The earlier records are not known');
    }
    const latest = await loadLatest();
    return latest.filter(({id}) => earlier.every(record => record.id !== id));
  };
}
