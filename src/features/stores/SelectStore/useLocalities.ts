/*
 * Loads the list of localities on demand, so a picker without a position never imports it. An
 * empty list still counts as an answer, which keeps the picker from waiting forever after a
 * failure.
 */
import {useEffect, useState} from 'react';

import type {Locality} from '@/data/localitiesList';

/** Romania's localities, loaded lazily. Undefined while they load; empty if that fails. */
export function useLocalities(isNeeded: boolean): readonly Locality[] | undefined {
  const [localities, setLocalities] = useState<readonly Locality[]>();

  useEffect(() => {
    if (!isNeeded) {
      return;
    }
    let isShown = true;
    import('@/data/localitiesList').then(
      ({localitiesList}) => isShown && setLocalities(localitiesList),
      () => isShown && setLocalities([]),
    );
    return () => {
      isShown = false;
    };
  }, [isNeeded]);

  return localities;
}
