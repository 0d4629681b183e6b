import {useEffect, useEffectEvent} from 'react';

import type {TrackedProduct} from '@/tracking/productEvents';
import {trackViewProductsList} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

interface ProductList {
  /** Name of the list in events. */
  source: string;
  products: readonly TrackedProduct[];
  /** By default a list without products isn't reported. */
  mayBeEmpty?: boolean;
}

/** Reports lists of products whenever `content`, which they are made from, changes. `place`: on which page. */
export function useReportLists(
  place: 'home' | 'product details' | 'product lists',
  content: unknown,
  lists: readonly ProductList[],
) {
  const {commonEventParams} = useFirebaseEvents();

  const report = useEffectEvent(() => {
    for (const {source, products, mayBeEmpty = false} of lists) {
      if (source && (mayBeEmpty || products.length > 0)) {
        trackViewProductsList([...products], {source}, commonEventParams(source, place));
      }
    }
  });
  useEffect(() => report(), [content]);
}
