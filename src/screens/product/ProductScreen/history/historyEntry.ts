import type {Breadcrumb} from '@/models/catalogue';
import type {CatalogProduct} from '@/models/product';
import type {HistoryProduct} from '@/state/history/types';
import {getImagePath} from '@/utils/images';

/** The stored data of a viewed product. Price and stock aren't updated later. */
export function historyEntry(
  product: CatalogProduct,
  breadcrumbs: readonly Breadcrumb[] = [],
): HistoryProduct {
  const offer = product.offers?.[0];
  return {
    name: product.name,
    sku: product.sku,
    image: getImagePath(product.image),
    stockStatus: offer?.stock.status,
    basePrice: offer && Number(offer.price.base_price),
    finalPrice: offer && Number(offer.price.selling_price),
    url: breadcrumbs.at(-1)?.url_key,
    family: breadcrumbs.at(-2)?.name,
    pickup_is_in_stock: product.pickup_is_in_stock,
    rating_number: product.reviews_count,
    rating_value: product.reviews_value,
    type_id: product.type_id,
  };
}
