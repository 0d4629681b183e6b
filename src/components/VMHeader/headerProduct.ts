/*
 * Derives what a product header shows from the first offer of a product, and copes with a missing
 * product or offer.
 */
import {ZIVUZER_PRODUCT_TYPE_ID} from '@/constants/constants';
import type {CatalogProduct} from '@/models/product';

/** The price that the header shows, if the product still has one. */
export function headerProduct(product: CatalogProduct | undefined) {
  const mainOffer = product?.offers?.[0];
  const sellingPrice = mainOffer ? Number(mainOffer.price.selling_price) : undefined;
  const pricePerPackage = product?.price_visibility === 'PerFactor';
  // Without an offer this is true as well.
  const isOutOfStock = !mainOffer?.stock.status;
  const canBeFetched = mainOffer?.stock.available_in_store === 1;
  // An offer in stock is enabled. One out of stock stays enabled if available_in_store is 1 and
  // the type isn't ZIVUZER_PRODUCT_TYPE_ID. A price_unit of "a/b" gives the unit "b".
  return {
    sellingPrice: product?.is_eol === 1 ? undefined : sellingPrice,
    disabled: !mainOffer || (isOutOfStock && (product?.type_id === ZIVUZER_PRODUCT_TYPE_ID || !canBeFetched)),
    pricePerPackage,
    packageUnit: sellingPrice && pricePerPackage ? product?.price_unit?.split('/')[1] : undefined,
  };
}
