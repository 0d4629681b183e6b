import type {CatalogProduct} from '@/models/product';

const attributesOf = ({info}: Pick<CatalogProduct, 'info'>) =>
  info?.groups.flatMap(({attributes}) => attributes) ?? [];

/** What the product has for an attribute. Of several groups that name it, the last one counts. */
export const attributeValue = (product: Pick<CatalogProduct, 'info'>, code: string): string | undefined =>
  attributesOf(product).findLast(({attribute_code}) => attribute_code === code)?.value ?? undefined;

/** Drinks by the case. A deposit is paid for their bottles. */
export const isSoldByCase = (product: Pick<CatalogProduct, 'info'>): boolean =>
  attributesOf(product).some(({attribute_code}) => attribute_code === 'bauturi_cantitate_bax');
