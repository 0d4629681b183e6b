import {buttonLabelReducer} from '@/components/ProductPrice/priceRules';
import {RESERVE_TO_STORE_STOCKS} from '@/constants/constants';
import {t} from '@/i18n';
import type {ProductLabel} from '@/models/catalogue';

import type {CardProps} from './cardProps';

/** The most important visible label, and the numbers of visible and hidden ones. */
export function sortLabels(labels: ProductLabel[] | null | undefined) {
  const shown = (labels ?? [])
    .filter(label => label.show_on_listing === 1)
    .sort((first, second) => second.priority - first.priority);
  const hiddenCount = (labels ?? []).filter(label => label.show_on_listing === 0).length;
  return {firstLabel: shown.at(0), shownCount: shown.length, hiddenCount};
}

/** The unit of a product that is priced per unit, "m2" of "lei/m2". */
export const packageUnitOf = ({priceUnit, sellingPrice, pricePerPackage}: CardProps) =>
  priceUnit && sellingPrice && pricePerPackage ? priceUnit.split('/')[1] || undefined : undefined;

/** The product isn't sold online, but may be available in stores. */
export const isInStoresOnly = (stockType: number | undefined) =>
  stockType !== undefined && RESERVE_TO_STORE_STOCKS.includes(stockType);

/** It can't be added to the cart, because only stores have it and none offers it for pickup. */
export const isSoldOutOnline = ({stockType, disabled, pickupAvailable}: CardProps) =>
  isInStoresOnly(stockType) && Boolean(disabled) && !pickupAvailable;

/** Something has to be selected on the product page before the product can be bought. */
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
