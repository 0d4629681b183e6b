/*
 * Sends the tracking events of the product page from two effects. One reports the search on mount,
 * and the other reports the view when the product changes. Both call effect events, which read the
 * latest values without making them dependencies.
 */
import {useEffect, useEffectEvent} from 'react';

import {useRouteParams} from '@/navigation/routeParams';
import {socialSdk} from '@/platform/socialSdk';
import type {ProductInfoEntry} from '@/state/product/types';
import {socialProductEvent} from '@/tracking/socialProductEvent';
import {trackProductView, trackViewSearchResults} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

/** Where on the app's pages something happened, for the events of the cart and the favourites. */
export const PRODUCT_PAGE = {location: 'product details', contentGroup: 'product details'};

/** Reports the product view and, if there was one, the search. */
export function useProductEvents(entry: ProductInfoEntry | undefined) {
  const {fromSearch, trackingOptions} = useRouteParams<'ProductScreen'>() ?? {};
  const {commonEventParams} = useFirebaseEvents();
  const product = entry?.product;

  const reportSearch = useEffectEvent(() => {
    if (fromSearch) {
      trackViewSearchResults(
        {...trackingOptions, noOfReturnedResults: 1},
        commonEventParams(undefined, 'searchresults'),
      );
    }
  });
  // The empty list keeps later changes of the route's parameters from being reported as another
  // search.
  useEffect(() => reportSearch(), []);

  const reportView = useEffectEvent(() => {
    if (entry && product) {
      trackProductView(entry, commonEventParams('product screen', 'product'));
      socialSdk.logEvent(
        'ViewedContent',
        socialProductEvent(product.sku, product.offers?.[0]?.price.selling_price),
      );
    }
  });
  // Before the product has loaded, this run sends nothing; its arrival triggers the next one.
  // Products are compared by reference, so a new object with the same sku is reported again.
  useEffect(() => reportView(), [product]);
}
