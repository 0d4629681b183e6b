/*
 * Sends the analytics events of a listing and hands its name and event parameters back to the
 * caller. An effect reports after the first render and again whenever the products, category, meta
 * or search flag change. A listing without products or without a name is passed over, so a
 * category that arrives after the products still leads to a report.
 */
import {useEffect, useEffectEvent} from 'react';

import type {CatalogCategory, ListingMeta, ProductListItem} from '@/models/catalogue';
import type {ProductsScreenParams} from '@/navigation/routeParams';
import {trackViewProductsList, trackViewSearchResults} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {isSearchListing} from './listingRules';

interface ListingEventsInput {
  params: ProductsScreenParams;
  products: ProductListItem[];
  meta: ListingMeta | null;
  category?: CatalogCategory;
}

/** Reports the listed products to analytics. Returns the names that the listing has in other events. */
export function useListingEvents({params, products, meta, category}: ListingEventsInput) {
  const {trackingOptions} = params;
  const isSearch = isSearchListing(params);
  const {commonEventParams} = useFirebaseEvents();
  const listName = isSearch ? 'Rezultate cautare' : category?.name;
  const eventParams = commonEventParams(listName, isSearch ? 'searchresults' : 'product lists');

  // As an effect event it reads the current names and tracking options without making them reasons
  // to report again.
  const reportListing = useEffectEvent(() => {
    if (products.length === 0 || !listName) {
      return;
    }
    trackViewProductsList(products, {source: listName}, eventParams);
    if (isSearch && meta?.items) {
      trackViewSearchResults(
        {...trackingOptions, noOfReturnedResults: meta.items},
        commonEventParams(undefined, 'searchresults'),
      );
    }
  });
  useEffect(() => {
    reportListing();
  }, [products, category, meta, isSearch]);

  return {listName, eventParams};
}
