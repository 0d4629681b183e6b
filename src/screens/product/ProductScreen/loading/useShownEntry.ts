/*
 * Gives the header something to show until the product has loaded: data from the tapped card or,
 * failing that, from another variant in the store.
 */
import {useState} from 'react';

import {tappedCard} from '@/features/products/tappedCard';
import type {ProductInfoEntry} from '@/state/product/types';
import type {RootState} from '@/state/rootReducer';
import {useAppStore} from '@/state/storeHooks';

import {productOfCard} from './productOfCard';

/** The previous variant's product, which is still in the store. */
function otherVariant(state: RootState, sku: string): ProductInfoEntry | undefined {
  // An entry matches if one of its options lists the wanted SKU.
  const entry = Object.values(state.productInfo.products).find(open =>
    open?.product?.configurable_options?.some(({values}) => values.some(variant => variant.sku === sku)),
  );
  // A copy with the new SKU; the entry in the store stays unchanged.
  return entry?.product && {...entry, product: {...entry.product, sku}};
}

function earlierView(state: RootState, sku: string) {
  const card = tappedCard(sku);
  const cardEntry = card && productOfCard(card);
  return cardEntry
    ? {entry: cardEntry, isOtherVariant: false}
    : {entry: otherVariant(state, sku), isOtherVariant: true};
}

/** The product or, while it loads, preliminary data for the header. */
export function useShownEntry(sku: string, entry: ProductInfoEntry | undefined) {
  const store = useAppStore();
  // Computed on the first render only, so it survives the removal of the other variant from the
  // store.
  const [earlier] = useState(() => earlierView(store.getState(), sku));
  return entry?.product ? {entry, isOtherVariant: false} : earlier;
}
