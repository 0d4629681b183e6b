/*
 * Collects the product page's requests and reshapes their answers into what the page needs. They
 * all go through one small helper that returns the body of the answer, so a failed request rejects
 * and is left to the caller. Several turn an empty result into null or leave it out, which lets
 * the caller test for presence alone.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {ListingResponse} from '@/models/catalogue';
import type {Num} from '@/models/common';
import type {CustomerAddress} from '@/models/customer';
import type {LoanSimulationOffers} from '@/models/payments';
import type {BundlesData, CatalogProduct, DeliveryEstimate, OfferSeller, ShippingTax} from '@/models/product';
import type {ProductReview} from '@/models/reviews';
import {getReviewImagePath} from '@/utils/images';

import {shippingQuery} from './shippingQuery';

export type Locality = {region?: string; city?: string};

/** For guests, and for customers without a delivery address. */
export const DEFAULT_LOCALITY: Locality = {region: 'Bucureşti', city: 'BUCURESTI SECTOR 1'};

const get = async <Answer>(path: string): Promise<Answer> =>
  (await orvikAxiosInstance.get<Answer>(path)).data;

/**
 * Undefined values are dropped and the others encoded: amount 900, method 'fintara' and an
 * undefined sku give amount=900&method=fintara. Names are not encoded.
 */
const query = (values: Record<string, Num | undefined>): string =>
  Object.entries(values)
    .flatMap(([name, value]) => (value === undefined ? [] : `${name}=${encodeURIComponent(value)}`))
    .join('&');

/**
 * Both or neither: half a locality is left out of the request.
 */
const place = ({city, region}: Locality) => (city && region ? {city, region} : {});

/** The locality of the customer's default delivery address. */
export function localityOf(addresses: CustomerAddress[]): Locality {
  // Without a default address the general locality is used, even if the customer has other
  // addresses.
  const address = addresses.find(({default_shipping}) => default_shipping);
  return address ? {region: address.region, city: address.city} : DEFAULT_LOCALITY;
}

export async function requestEstimate(sku: string, locality: Locality, seller: OfferSeller | undefined) {
  const path = pathOf`delivery/estimate/${sku}`;
  const {estimated_delivery} = await get<{estimated_delivery: Record<string, DeliveryEstimate | undefined>}>(
    `${path}?${query({...place(locality), seller_id: seller?.id})}`,
  );
  // The answer is keyed by SKU and may lack this one, in which case the result is null.
  const estimate = estimated_delivery[sku];
  return estimate ? {...estimate, deliverToLocality: locality.city ?? ''} : null;
}

/**
 * The locality is spread last, so it would win over fields of the same name from shippingQuery.
 */
export const requestShippingTax = (
  product: CatalogProduct,
  locality: Locality,
  seller: OfferSeller,
): Promise<ShippingTax> =>
  get(
    `${pathOf`checkout/product/${product.sku}/shipping-tax`}?${query({
      ...shippingQuery(product, seller),
      ...place(locality),
    })}`,
  );

/** The instalment offers, without those that have no plans. */
export async function requestLoanOffers(sku: string, amount: number): Promise<LoanSimulationOffers> {
  const {data} = await get<{data: LoanSimulationOffers}>(
    `payment/simulate-loan/?${query({amount, method: 'fintara', sku})}`,
  );
  // Plans that couldn't be simulated are removed here, before the lists are tested for length.
  const plans = data.oney_facilypay?.filter(({loan_simulation}) => loan_simulation);
  // Spreading 0 or undefined adds nothing, so an empty list leaves no key at all. InstalmentsBlock
  // relies on this when it checks for presence.
  return {
    ...(plans?.length && {oney_facilypay: plans}),
    ...(data.fintara?.length && {fintara: data.fintara}),
  };
}

/**
 * Null means that the product has no bundles.
 */
export async function requestBundles(sku: string): Promise<BundlesData | null> {
  const {data} = await get<{data: BundlesData}>(pathOf`v1/bundles/${sku}`);
  return data.bundles.length > 0 ? data : null;
}

/** Photos from the reviews of all variants. */
export async function requestReviewImages(skus: string[]) {
  // The same name is repeated for each SKU, as in productSku=A&productSku=B, which a single object
  // can't express.
  const pairs = skus.map(sku => query({productSku: sku})).join('&');
  const {items} = await get<{items: Pick<ProductReview, '_id' | 'images'>[]}>(
    `/review/reviews/images?${pairs}`,
  );
  // Reviews without images contribute nothing. Each photo keeps the id of its review, which is
  // also needed to build its path.
  return items.flatMap(({_id, images = []}) =>
    images.map(file => ({reviewId: _id, imageUrl: getReviewImagePath(_id, file)})),
  );
}

export async function requestHasProducts(categoryKey: string): Promise<boolean> {
  const {products} = await get<ListingResponse>(pathOf`/catalog/category/${categoryKey}`);
  return products.length > 0;
}
