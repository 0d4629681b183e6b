import {headerProduct} from '@/components/VMHeader/headerProduct';
import type {CatalogProduct} from '@/models/product';
import {formatProductPrice} from '@/utils/prices';
import {LAST_ON_DISPLAY} from '@/utils/stock';

/** "20,00 lei/kg" for half a kilogram at 10 lei. */
const formatPricePerUnit = (unit: string, factor: number, sellingPrice: number): string =>
  `${formatProductPrice(sellingPrice / factor)} ${unit}`;

/** Price and stock of the product page, both from the first offer. */
export function priceAndStock(product: CatalogProduct) {
  const offer = product.offers?.[0];
  const sellingPrice = offer && Number(offer.price.selling_price);
  const basePrice = offer && Number(offer.price.base_price);
  const {price_unit: unit, price_factor: factor} = product;
  // The small header, which replaces this price when the page is scrolled, shows the same.
  const {disabled: isUnavailable, pricePerPackage: isPerPackage, packageUnit} = headerProduct(product);
  return {
    sellingPrice,
    basePrice,
    discountType: offer?.price.discount_type,
    packagePrice: offer?.price.package_selling_price,
    hasPrice: Boolean(sellingPrice && basePrice && offer?.price.discount_type),
    stockStatus: (offer ? offer.stock.status : product.stock_status) ?? 0,
    isLastInStore: (offer ? offer.stock.stock_type : product.stock_type) === LAST_ON_DISPLAY,
    isUnavailable,
    isPerPackage,
    packageUnit,
    pricePerUnit:
      unit && Number(factor) && sellingPrice
        ? formatPricePerUnit(unit, Number(factor), sellingPrice)
        : undefined,
    /** The tax for the recycling of the product, as a text. */
    greenTax: typeof offer?.price.green_tax === 'string' ? formatProductPrice(offer.price.green_tax) : '',
  };
}
