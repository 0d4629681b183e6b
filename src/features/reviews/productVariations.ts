import type {CatalogProduct} from '@/models/product';

/** The names of the variants by sku, such as colour and size, in the order of the options. */
export type ProductVariations = Record<string, string[]>;

export function productVariations(options: CatalogProduct['configurable_options'] = []): ProductVariations {
  const variations: ProductVariations = {};
  for (const {sku, label} of options.flatMap(({values}) => values)) {
    (variations[sku] ??= []).push(label);
  }
  return variations;
}

/** Reviews and questions are shared by all variants. */
export function reviewedSkus(variations: ProductVariations, productSKU: string): string[] {
  const skus = Object.keys(variations);
  return skus.length > 0 ? skus : [productSKU];
}
