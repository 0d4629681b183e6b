import type {CatalogProduct} from '@/models/product';

const attributesOf = ({info}: Pick<CatalogProduct, 'info'>) =>
  info?.groups.flatMap(({attributes}) => attributes) ?? [];

/** The product's value of an attribute. If several groups contain it, the last one wins. */
export const attributeValue = (product: Pick<CatalogProduct, 'info'>, code: string): string | undefined =>
  attributesOf(product).findLast(({attribute_code}) => attribute_code === code)?.value ?? undefined;

/** Drinks in cases, which have a bottle deposit. */
export const isSoldByCase = (product: Pick<CatalogProduct, 'info'>): boolean =>
  attributesOf(product).some(({attribute_code}) => attribute_code === 'bauturi_cantitate_bax');
