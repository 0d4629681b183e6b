import {useRequest} from '@/features/requests/useRequest';
import type {ProductInfoEntry} from '@/state/product/types';

import {requestBundles, requestHasProducts, requestLoanOffers, requestReviewImages} from './productRequests';
import type {ProductFacts} from './useProduct';

/** Additional data of the sections. The page doesn't wait for it, and hides a section whose request has failed. */
export function useProductExtras(entry: ProductInfoEntry | undefined, facts: ProductFacts) {
  const product = entry?.product;
  const sku = product?.sku ?? '';
  const amount = Number(product?.offers?.[0]?.price.selling_price);
  const variantSkus = product?.configurable_options?.flatMap(({values}) => values.map(value => value.sku));
  const reviewedSkus = variantSkus?.length ? variantSkus : [sku];
  const parentKey = entry?.breadcrumbs?.at(-2)?.url_key;
  const options = {isEnabled: product !== undefined, isPublic: true};

  const loan = useRequest(['loan offers', sku, amount], () => requestLoanOffers(sku, amount), {
    isEnabled: product !== undefined && !facts.isVirtualService && amount > 0,
    isPublic: true,
  });
  const bundles = useRequest(['bundles', sku], () => requestBundles(sku), options);
  const images = useRequest(
    ['review images', reviewedSkus],
    () => requestReviewImages(reviewedSkus),
    options,
  );
  const parent = useRequest(['category has products', parentKey], () => requestHasProducts(parentKey ?? ''), {
    isEnabled: Boolean(parentKey),
    isPublic: true,
  });

  return {
    paymentMethods: loan.data,
    isLoanLoading: loan.isLoading,
    bundlesData: bundles.data ?? undefined,
    reviewsImages: images.data ?? [],
    hasCategory: parent.data ?? true,
  };
}
