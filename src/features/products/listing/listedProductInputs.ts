import {PickupStockEnum} from '@/constants/enums';
import {productCardInputs, variationInputs} from '@/features/products/cardParts/productCardInputs';
import type {ProductListItem} from '@/models/catalogue';

/** Card props for a product of a listing, which may show its open-box units in place of the new ones. */
export function listedProductInputs(item: ProductListItem, isResealedFilterApplied: boolean) {
  const isOutOfStock = item.stock_status === 0 && item.pickup_is_in_stock !== PickupStockEnum.pickupAvailable;
  const hasResealedUnits = item.resealed_count !== 0;
  const resealed = isResealedFilterApplied || (isOutOfStock && hasResealedUnits);
  return {
    ...productCardInputs(item),
    ...variationInputs(item),
    resealed,
    disabled: !hasResealedUnits && (isResealedFilterApplied || isOutOfStock),
    sellingPrice: (resealed && item.lowest_price) || item.price,
  };
}
