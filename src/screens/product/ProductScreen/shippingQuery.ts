import type {Num} from '@/models/common';
import type {CatalogProduct, OfferSeller} from '@/models/product';

/** What the cost of a product's transport depends on. The shop expects it in this order. */
export function shippingQuery(product: CatalogProduct, seller: OfferSeller): Record<string, Num | undefined> {
  const attributes = product.info?.groups.flatMap(group => group.attributes) ?? [];
  const valueOf = (code: string) =>
    attributes.findLast(({attribute_code}) => attribute_code === code)?.value ?? undefined;
  const isSoldByCase = attributes.some(({attribute_code}) => attribute_code === 'bauturi_cantitate_bax');
  return {
    seller_id: seller.id,
    selling_price: Number(product.offers?.[0]?.price.selling_price),
    attribute_set_id: product.attribute_set_id,
    brand: product.brand,
    weight: valueOf('greutate_kg_global') ?? '0',
    televizoare_dimensiune_ecran: valueOf('televizoare_dimensiune_ecran'),
    get_sgr: isSoldByCase ? 1 : undefined,
  };
}
