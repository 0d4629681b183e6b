/*
 * Appends a product's open-box label, if it has one, to its action labels and renders the result
 * as a listing card in open-box mode. The labels go into a copy, so the caller's product stays
 * unchanged.
 */
import type {ComponentProps} from 'react';

import {ListedProduct} from '@/features/products/listing/ListedProduct';

type ResealedProductProps = Omit<
  ComponentProps<typeof ListedProduct>,
  'isResealedFilterApplied' | 'category'
>;

/** The card of a product with open-box units. */
export function ResealedProduct({product, ...card}: ResealedProductProps) {
  const {label_actions_serialized: labels, resealed_label: resealedLabel} = product;
  const labelled = {
    ...product,
    label_actions_serialized: [...(labels ?? []), ...(resealedLabel ? [resealedLabel] : [])],
  };
  return <ListedProduct {...card} isResealedFilterApplied product={labelled} />;
}
