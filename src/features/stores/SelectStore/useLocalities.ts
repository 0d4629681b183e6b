import {useEffect, useState} from 'react';

import type {Locality} from '@/data/localitiesList';

/** The places of Romania, a file of their own. Undefined while it loads; empty when it can't be loaded. */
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
