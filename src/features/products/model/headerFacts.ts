/*
 * Derives what a product's header shows from the raw catalogue product: gallery order, price and
 * stock, energy label, rating and deposit text. The functions are pure and independent of each
 * other. Missing data mostly becomes undefined, an empty text or zero, so callers can leave that
 * part out.
 */
import {buildSettings} from '@/config/buildSettings';
import {ZIVUZER_PRODUCT_TYPE_ID} from '@/constants/constants';
import type {CatalogProduct} from '@/models/product';
import type {ReviewsSummary} from '@/models/reviews';
import {displayLocalCurrencyName, formatProductPrice} from '@/utils/prices';
import {LAST_ON_DISPLAY} from '@/utils/stock';

import {attributeValue} from './attributes';

type GalleryEntry = NonNullable<CatalogProduct['gallery']>[number];

/**
 * Sorts a copy, because `sort` works in place and would reorder the product's own gallery.
 */
export const inGalleryOrder = (gallery: CatalogProduct['gallery']): GalleryEntry[] =>
  [...(gallery ?? [])].sort((one, other) => one.position - other.position);

/** "20,00 lei/kg" for half a kilogram at 10 lei. */
const formatPricePerUnit = (unit: string, factor: number, sellingPrice: number): string =>
  `${formatProductPrice(sellingPrice / factor)} ${unit}`;

/** Price and stock for the header, both from the first offer. */
export function priceAndStock(product: CatalogProduct) {
  const offer = product.offers?.[0];
  const isTopUp = product.type_id === ZIVUZER_PRODUCT_TYPE_ID;
  // Stays undefined without an offer. A price of 0 or one that isn't a number is falsy, so
  // `hasPrice` is then false and no price per unit is made.
  const sellingPrice = offer && Number(offer.price.selling_price);
  const basePrice = offer && Number(offer.price.base_price);
  const {price_unit: unit, price_factor: factor} = product;
  const isPerPackage = product.price_visibility === 'PerFactor';
  const isSoldOut = offer?.stock.status === 0;
  // The product's own stock fields count only when it has no offer, and such a product is
  // unavailable in any case. A sold-out offer remains available while `available_in_store` is 1,
  // except for a top-up. With the unit "lei/kg" and a visibility of `PerFactor`, `packageUnit` is
  // "kg". A factor of 0 or one that isn't a number gives no `pricePerUnit`, which avoids dividing
  // by it.
  return {
    sellingPrice,
    basePrice,
    discountType: offer?.price.discount_type,
    packagePrice: offer?.price.package_selling_price,
    hasPrice: Boolean(sellingPrice && basePrice && offer?.price.discount_type),
    stockStatus: offer ? offer.stock.status : (product.stock_status ?? 0),
    isLastInStore: (offer ? offer.stock.stock_type : product.stock_type) === LAST_ON_DISPLAY,
    isUnavailable: !offer || (isSoldOut && (isTopUp || offer.stock.available_in_store !== 1)),
    isPerPackage,
    packageUnit: isPerPackage && sellingPrice ? unit?.split('/')[1] : undefined,
    pricePerUnit:
      unit && Number(factor) && sellingPrice
        ? formatPricePerUnit(unit, Number(factor), sellingPrice)
        : undefined,
    /** The tax for the recycling of the product, as a text. */
    greenTax: typeof offer?.price.green_tax === 'string' ? formatProductPrice(offer.price.green_tax) : '',
  };
}

/** The product's id in the wine-rating service; undefined in editions without it. */
export const wineIdOf = (product: CatalogProduct): string | undefined =>
  buildSettings.WINE_WIDGET_SCRIPT ? attributeValue(product, 'vivino_id') : undefined;

/**
 * Needs both the class and its image. An image path containing `no_selection` counts as no image.
 */
export const energyLabelOf = ({energy_class, energy_class_image}: CatalogProduct) =>
  energy_class && energy_class_image && !energy_class_image.includes('no_selection')
    ? {energyType: energy_class, energyImage: energy_class_image}
    : undefined;

/** The average rating with two decimals, and the number of reviews. */
export function ratingOf(summary: ReviewsSummary | undefined): {rating: number; count: number} {
  // `total` is the sum of the ratings and `value` their number: 13 over 3 reviews gives 4.33.
  // Without reviews the rating is 0, not the NaN of 0 / 0.
  const {total = 0, value = 0} = summary?.items[0]?.reviews ?? {};
  return {rating: value ? Number((total / value).toFixed(2)) || 0 : 0, count: value};
}

export const depositText = (deposit: number): string =>
  `Taxa garantie returnabila: ${formatProductPrice(deposit)} ${displayLocalCurrencyName(deposit)}`;
