import type {CatalogProduct} from '@/models/product';

export type VariantGroup = NonNullable<CatalogProduct['configurable_options']>[number];
export type Variant = VariantGroup['values'][number];

/** Number of chips that are visible without scrolling. */
const IN_SIGHT = 3;
const MEMORY = 'telefoane_mobile_memorie_interna';

/** Moves the current product's chip among the visible ones. */
function inShownOrder(variants: Variant[], productSKU: string): Variant[] {
  const position = variants.findIndex(({sku}) => sku === productSKU);
  return position < IN_SIGHT
    ? variants
    : [variants[position], ...variants.slice(0, position), ...variants.slice(position + 1)];
}

/**
 * The rows of chips. With several attributes a row could contain the same size once for each colour. Then only one chip
 * per size is shown, which opens the variant most similar to the current product among those that can be bought.
 */
export function variantRows(groups: readonly VariantGroup[], productSKU: string): VariantGroup[] {
  const labelIn = ({values}: VariantGroup, sku: string) => values.find(value => value.sku === sku)?.label;
  const likeness = ({sku}: Variant) =>
    groups.filter(group => labelIn(group, sku) === labelIn(group, productSKU)).length;
  const rank = (variant: Variant) => {
    if (variant.sku === productSKU) {
      return Infinity;
    }
    return variant.available ? groups.length + likeness(variant) : likeness(variant);
  };

  const firstOf = (variants: readonly Variant[]) =>
    variants.reduce((best, variant) => (rank(variant) > rank(best) ? variant : best));
  const isShown = (variant: Variant, {values}: VariantGroup) =>
    groups.length === 1 || variant === firstOf(values.filter(({label}) => label === variant.label));

  return groups.map(group => ({
    ...group,
    values: inShownOrder(
      group.values.filter(variant => isShown(variant, group)),
      productSKU,
    ),
  }));
}

export const isMemory = (attributeCode: string): boolean => attributeCode === MEMORY;

/** "128 GB" of "128 GB UFS 3.1". */
export const chipText = (label: string, attributeCode: string): string =>
  isMemory(attributeCode) ? label.split(' ').slice(0, 2).join(' ') : label;
