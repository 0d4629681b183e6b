import {buttonLabelReducer} from '@/components/ProductPrice/priceRules';
import {RESERVE_TO_STORE_STOCKS} from '@/constants/constants';
import {t} from '@/i18n';
import type {ProductLabel} from '@/models/catalogue';

import type {CardProps} from './cardProps';

/** Labels that a card may name, the most important first, and how many more the product has. */
export function sortLabels(labels: ProductLabel[] | null | undefined) {
  const shown = (labels ?? [])
    .filter(label => label.show_on_listing === 1)
    .sort((first, second) => second.priority - first.priority);
  const hiddenCount = (labels ?? []).filter(label => label.show_on_listing === 0).length;
  return {firstLabel: shown.at(0), shownCount: shown.length, hiddenCount};
}

/** "m2" of "lei/m2", for a product that is priced by the unit. */
export const packageUnitOf = ({priceUnit, sellingPrice, pricePerPackage}: CardProps) =>
  priceUnit && sellingPrice && pricePerPackage ? priceUnit.split('/')[1] || undefined : undefined;

/** Only stores have the product, if anybody. */
export const isInStoresOnly = (stockType: number | undefined) =>
  stockType !== undefined && RESERVE_TO_STORE_STOCKS.includes(stockType);

/** What is bought needs a choice first, which the product's page offers. */
export const needsProductPage = ({resealed, isPrepayProduct, hasVariationsInfo}: CardProps) =>
  Boolean(resealed || isPrepayProduct || hasVariationsInfo);

export const cartButtonLabel = (card: CardProps) =>
  buttonLabelReducer(
    card.isPreorder,
    card.pickupAvailable,
    card.stockType,
    card.resealed,
    key => t(key),
    card.isPrepayProduct,
    card.hasVariationsInfo,
  );
