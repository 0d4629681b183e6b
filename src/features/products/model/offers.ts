import type {CatalogProduct, OfferSeller, ProductBenefit, ProductOffer} from '@/models/product';

/** The shop's own seller ids. Only the shop offers services, instalments and reservations. */
const INTERNAL_SELLERS: readonly number[] = [1, 3];
/** Higher ids belong to marketplace sellers, which have a page. */
const LAST_INTERNAL_ID = 9;

export const isInternalOffer = (seller: OfferSeller | undefined): boolean =>
  seller !== undefined && INTERNAL_SELLERS.includes(seller.id);

export const isMarketplaceSeller = <Seller extends Pick<OfferSeller, 'id'>>(
  seller: Seller | undefined,
): seller is Seller => seller !== undefined && seller.id > LAST_INTERNAL_ID;

/** The offer whose seller the page shows. Price and stock always come from the first offer. */
export const mainOfferOf = (
  product: Pick<CatalogProduct, 'offers' | 'mainOffer'> | undefined,
): ProductOffer | undefined => {
  const offers = product?.offers ?? [];
  return offers[product?.mainOffer ?? 0] ?? offers[0];
};

/** In stock, available from the supplier, or on pre-order. */
const FUNDED_STOCK: readonly (number | undefined)[] = [1, 2, 3];

/** Sold-out products have no instalment offers. */
export const canBeFunded = (product: Pick<CatalogProduct, 'offers' | 'mainOffer'>): boolean =>
  FUNDED_STOCK.includes(mainOfferOf(product)?.stock?.status);

export const getOtherOffers = (offers: readonly ProductOffer[] | undefined): ProductOffer[] =>
  (offers ?? []).slice(1);

/** The benefits of a seller. Those without a list of sellers apply to all. */
export const benefitsOfSeller = (
  benefits: readonly ProductBenefit[] | undefined,
  seller: OfferSeller | undefined,
): ProductBenefit[] =>
  (benefits ?? []).filter(
    ({seller_ids}) => !seller_ids || (seller !== undefined && seller_ids.includes(seller.id)),
  );
