import type {CatalogProduct} from '@/models/product';

/** What each variant is called, by its sku: its colour, its size, in the order of the options. */
export type ProductVariations = Record<string, string[]>;

export function productVariations(options: CatalogProduct['configurable_options'] = []): ProductVariations {
  const variations: ProductVariations = {};
  for (const {sku, label} of options.flatMap(({values}) => values)) {
    (variations[sku] ??= []).push(label);
  }
  return variations;
}

/** Reviews and questions are those of all variants. */
export function reviewedSkus(variations: ProductVariations, productSKU: string): string[] {
  const skus = Object.keys(variations);
  return skus.length > 0 ? skus : [productSKU];
}
