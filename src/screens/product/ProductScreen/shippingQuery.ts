import type {Num} from '@/models/common';
import type {CatalogProduct, OfferSeller} from '@/models/product';

import {attributeValue, isSoldByCase} from './attributes';

/** The query for a product's delivery costs. The backend requires this order. */
export const shippingQuery = (
  product: CatalogProduct,
  seller: OfferSeller,
): Record<string, Num | undefined> => ({
  seller_id: seller.id,
  selling_price: Number(product.offers?.[0]?.price.selling_price),
  attribute_set_id: product.attribute_set_id,
  brand: product.brand,
  weight: attributeValue(product, 'greutate_kg_global') ?? '0',
  televizoare_dimensiune_ecran: attributeValue(product, 'televizoare_dimensiune_ecran'),
  get_sgr: isSoldByCase(product) ? 1 : undefined,
});
