import {useEffect} from 'react';

import {keptOrder} from '@/features/checkout/placeOrder/keptOrder';

/** Shows an order whose number the shopper hasn't seen, because the page was reloaded or the shop was closed. */
export function useKeptOrder(launchUrl: string | null) {
  useEffect(() => {
    if (keptOrder()) {
      void import('@/features/checkout/placeOrder/resumeOrder').then(({resumeOrder}) =>
        resumeOrder(launchUrl),
      );
    }
  }, [launchUrl]);
}
