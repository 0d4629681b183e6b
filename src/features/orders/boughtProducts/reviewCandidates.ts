import {GIFT_CARD_SKU, VIRTUAL_PRODUCT_TYPE_ID, ZIVUZER_PRODUCT_TYPE_ID} from '@/constants/constants';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import {Services} from '@/gateway/services/Services';
import type {ProductListItem} from '@/models/catalogue';

/** A bought product that the customer may still review. */
export type ReviewCandidate = {productId: number; productSku: string};

const TYPES_WITHOUT_REVIEWS = [ZIVUZER_PRODUCT_TYPE_ID, VIRTUAL_PRODUCT_TYPE_ID];

/** The products that are still sold, without gift cards, top-ups and virtual ones. */
async function getActiveProducts(skus: string[]): Promise<ReviewCandidate[]> {
  const {data} = await orvikAxiosInstance.get<{products: Pick<ProductListItem, 'id' | 'sku' | 'type_id'>[]}>(
    pathOf`/catalog/product?filter=status:1&filter=sku:${skus.join('_')}`,
  );
  return data.products
    .filter(({sku, type_id}) => sku !== GIFT_CARD_SKU && !TYPES_WITHOUT_REVIEWS.includes(type_id))
    .map(({id, sku}) => ({productId: id, productSku: sku}));
}

/** The bought products that the customer hasn't reviewed. */
export async function getReviewCandidates(skus: string[]): Promise<ReviewCandidate[]> {
  const candidates = await getActiveProducts(skus);
  if (candidates.length === 0) {
    return [];
  }
  const {data} = await Services.reviewService.getOwnReviewsOf(candidates.map(({productId}) => productId));
  const reviewed = new Set(data.items.map(({productId}) => productId));
  return candidates.filter(({productId}) => !reviewed.has(productId));
}

/** The products that the backend allows the customer to review. */
export async function getUserEligibleForReviews(candidates: ReviewCandidate[]): Promise<ReviewCandidate[]> {
  const isEligible = await Promise.all(
    candidates.map(({productId, productSku}) =>
      Services.reviewService.checkEligibility(productSku, productId).then(
        ({data}) => data.is_eligible === true,
        () => false,
      ),
    ),
  );
  return candidates.filter((_, position) => isEligible[position]);
}
