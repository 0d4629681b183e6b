import {OWN_SELLER_ID} from '@/config/buildSettings';
import type {Num} from '@/models/common';
import {themeStyles, type ThemePalette} from '@/theme/palettes';
import {calculateDiscount} from '@/utils/labels';
import {toBani} from '@/utils/prices';

export type Amount = Num | null | undefined;

/** The backend's `discount_type` values. */
export enum OfferDiscountType {
  Regular = 'regular',
  Fixed = 'fixed',
  Percentage = 'percentage',
  Repositioning = 'repositioning',
}

const BANI_IN_LEU = 100;

/** False for a missing amount and for 0. */
export const isPriced = (amount: Amount): amount is Num => Boolean(toBani(amount));

/** Grey for disabled products, the price colour for all others. Discounts and open-box offers make no difference. */
export const priceColorReducer = (
  disabled?: boolean,
  _discountType?: unknown,
  _hasDiscount?: unknown,
  _resealed?: unknown,
  palette: ThemePalette = themeStyles,
): string => (disabled === true ? themeStyles.disabledProductText : palette.priceColor);

export const shouldShowPRPPrice = (sellingPrice: Amount, msrpPrice: Amount): boolean =>
  isPriced(msrpPrice) && isPriced(sellingPrice) && toBani(sellingPrice) < toBani(msrpPrice);

/** Whether the old price is shown: it must be at least 1 leu higher. */
export const hasOldPrice = (
  basePrice: Amount,
  sellingPrice: Amount,
  discountType: string | null | undefined,
): boolean =>
  Boolean(discountType) && isPriced(basePrice) && toBani(basePrice) - toBani(sellingPrice) >= BANI_IN_LEU;

/** Text of the discount badge; undefined when the discount rounds to 0. */
export const discountBadge = (
  discountType: string | null | undefined,
  basePrice: Amount,
  sellingPrice: Amount,
): string | undefined => {
  if (!isPriced(basePrice) || !isPriced(sellingPrice)) {
    return undefined;
  }
  const badge = calculateDiscount(discountType, basePrice, sellingPrice);
  return badge.startsWith('-0') ? undefined : badge;
};

/** Text of a product card's cart button. */
export const buttonLabelReducer = (
  isPreorder: boolean | undefined,
  _pickupAvailable: unknown,
  _stockType: unknown,
  resealed: boolean | undefined,
  translate: (key: 'misc:preorder' | 'misc:addToCart') => string,
  isPrepayProduct?: boolean,
  hasVariationsInfo?: boolean,
): string => {
  if (isPrepayProduct === true) {
    return 'Configureaza';
  }
  if (resealed === true) {
    return 'Vezi resigilate';
  }
  if (hasVariationsInfo === true) {
    return 'Selecteaza varianta';
  }
  return isPreorder === true ? translate('misc:preorder') : translate('misc:addToCart');
};

/** Whether only marketplace sellers offer the product. */
export const hasVendorProductsItem = (sellerIds: readonly number[] | null | undefined): boolean =>
  !!sellerIds?.length && !sellerIds.includes(OWN_SELLER_ID);

export const isResealedFilterApplied = (filtersQuery: {data?: string} | null | undefined): boolean =>
  (filtersQuery?.data ?? '').includes('resigilate');
