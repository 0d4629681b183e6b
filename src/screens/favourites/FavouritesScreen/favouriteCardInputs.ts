/*
 * Derives what a favourite's card shows from the product, on top of the inputs shared with other
 * cards.
 */
import {productCardInputs} from '@/features/products/cardParts/productCardInputs';
import type {ProductListItem} from '@/models/catalogue';

/** Delivered to an address, now or later. */
const DELIVERED_STOCKS: readonly number[] = [1, 2, 3];
const NOT_FOR_SALE = 2;

/** Only open-box units of the product are left. */
export const hasResealedProducts = (product: ProductListItem) =>
  !DELIVERED_STOCKS.includes(product.stock_status) &&
  Boolean(product.resealed_count) &&
  !product.pickup_is_in_stock;

export function favouriteCardInputs(product: ProductListItem) {
  // Worked out first, since it affects both price and availability. With stock 0, two resealed
  // units, no pickup, price 9 and lowest price 5, the card stays enabled and shows 5; without a
  // lowest price it would show 9.
  const resealed = hasResealedProducts(product);
  const isForSale = product.is_eol !== 1 && product.status !== NOT_FOR_SALE;
  return {
    ...productCardInputs(product),
    resealed,
    disabled: product.stock_status === 0 && product.pickup_is_in_stock !== 1 && !resealed,
    sellingPrice: (resealed && product.lowest_price) || product.price,
    labels: product.labels ?? product.label_actions_serialized,
    extraOptions: isForSale,
    showStocksLabels: isForSale,
  };
}
