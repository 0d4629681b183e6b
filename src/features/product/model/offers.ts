import type {CatalogProduct, OfferSeller, ProductBenefit, ProductOffer} from '@/models/product';

/** The shop itself under its two ids. It alone offers services, instalments and reservations. */
const INTERNAL_SELLERS: readonly number[] = [1, 3];
/** Sellers of the marketplace, who have a page of their own, come after it. */
const LAST_INTERNAL_ID = 9;

export const isInternalOffer = (seller: OfferSeller | undefined): boolean =>
  seller !== undefined && INTERNAL_SELLERS.includes(seller.id);

export const isMarketplaceSeller = (seller: OfferSeller | undefined): seller is OfferSeller =>
  seller !== undefined && seller.id > LAST_INTERNAL_ID;

/** The offer that names the page's seller. Price and stock come from the first one, whichever this is. */
export const mainOfferOf = (
  product: Pick<CatalogProduct, 'offers' | 'mainOffer'> | undefined,
): ProductOffer | undefined => {
  const offers = product?.offers ?? [];
  return offers[product?.mainOffer ?? 0] ?? offers[0];
};

/** In stock, at the supplier's, or to be ordered ahead. */
const FUNDED_STOCK: readonly (number | undefined)[] = [1, 2, 3];

/** What is sold out isn't offered in instalments either. */
export const canBeFunded = (product: Pick<CatalogProduct, 'offers' | 'mainOffer'>): boolean =>
  FUNDED_STOCK.includes(mainOfferOf(product)?.stock?.status);

export const getOtherOffers = (offers: readonly ProductOffer[] | undefined): ProductOffer[] =>
  (offers ?? []).slice(1);

/** What a seller's customers get; a benefit that names no sellers comes with all of them. */
export const benefitsOfSeller = (
  benefits: readonly ProductBenefit[] | undefined,
  seller: OfferSeller | undefined,
): ProductBenefit[] =>
  (benefits ?? []).filter(
    ({seller_ids}) => !seller_ids || (seller !== undefined && seller_ids.includes(seller.id)),
  );
