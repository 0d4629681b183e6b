import type {CatalogProduct} from '@/models/product';

export type VariantGroup = NonNullable<CatalogProduct['configurable_options']>[number];
export type Variant = VariantGroup['values'][number];

/** So many chips of a row are in sight without scrolling. */
const IN_SIGHT = 3;
const MEMORY = 'telefoane_mobile_memorie_interna';

/** The chip of the product on the page stands among the first ones. */
export function inShownOrder(variants: readonly Variant[], productSKU: string): readonly Variant[] {
  const position = variants.findIndex(({sku}) => sku === productSKU);
  return position < IN_SIGHT
    ? variants
    : [variants[position], ...variants.slice(0, position), ...variants.slice(position + 1)];
}

export const isMemory = (attributeCode: string): boolean => attributeCode === MEMORY;

/** "128 GB" of "128 GB UFS 3.1". */
export const chipText = (label: string, attributeCode: string): string =>
  isMemory(attributeCode) ? label.split(' ').slice(0, 2).join(' ') : label;
