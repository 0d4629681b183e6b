import {useState} from 'react';

import {tappedCard} from '@/features/products/tappedCard';
import type {ProductInfoEntry} from '@/state/product/types';
import type {RootState} from '@/state/rootReducer';
import {useAppStore} from '@/state/storeHooks';

import {productOfCard} from './productOfCard';

/** The page of another variant, which is still in the store while this one takes its place. */
function otherVariant(state: RootState, sku: string): ProductInfoEntry | undefined {
  const entry = Object.values(state.productInfo.products).find(open =>
    open?.product?.configurable_options?.some(({values}) => values.some(variant => variant.sku === sku)),
  );
  return entry?.product && {...entry, product: {...entry.product, sku}};
}

function earlierView(state: RootState, sku: string) {
  const card = tappedCard(sku);
  const cardEntry = card && productOfCard(card);
  return cardEntry
    ? {entry: cardEntry, isOtherVariant: false}
    : {entry: otherVariant(state, sku), isOtherVariant: true};
}

/** The product; until it is loaded, what the header block can show of it already. */
export function useShownEntry(sku: string, entry: ProductInfoEntry | undefined) {
  const store = useAppStore();
  const [earlier] = useState(() => earlierView(store.getState(), sku));
  return entry?.product ? {entry, isOtherVariant: false} : earlier;
}
