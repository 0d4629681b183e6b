import {useEffect, useEffectEvent} from 'react';

import type {CatalogCategory, ListingMeta, ProductListItem} from '@/models/catalogue';
import type {ProductsScreenParams} from '@/navigation/routeParams';
import {trackViewProductsList, trackViewSearchResults} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

interface ListingEventsInput {
  params: ProductsScreenParams;
  products: ProductListItem[];
  meta: ListingMeta | null;
  category?: CatalogCategory;
}

/** Reports what is listed, and gives the name and the place under which events know the listing. */
export function useListingEvents({params, products, meta, category}: ListingEventsInput) {
  const {fromSearch = false, trackingOptions} = params;
  const {commonEventParams} = useFirebaseEvents();
  const listName = fromSearch ? 'Rezultate cautare' : category?.name;
  const place = commonEventParams(listName, fromSearch ? 'searchresults' : 'product lists');

  const reportListing = useEffectEvent(() => {
    if (products.length === 0 || !listName) {
      return;
    }
    trackViewProductsList(products, {source: listName}, place);
    if (fromSearch && meta?.items) {
      trackViewSearchResults(
        {...trackingOptions, noOfReturnedResults: meta.items},
        commonEventParams(undefined, 'searchresults'),
      );
    }
  });
  useEffect(() => {
    reportListing();
  }, [products, category, meta, fromSearch]);

  return {listName, place};
}
