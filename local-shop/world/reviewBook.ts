import type {Catalogue} from './World';
import type {Random} from './random';

export interface ReviewBook {
  /** True once the customer has reviewed this seller for this order: `Suborder.has_seller_review`. */
  hasSellerReview(customerId: number, sellerId: number, orderIncrementId: string): boolean;
  /** Sum of stars and number of reviews of a product with all its variants. */
  rating(skus: string[]): {value: number; count: number};
  seed(catalogue: Catalogue): void;
}

export function createReviewBook(_random: Random, _now: () => Date): ReviewBook {
  return {
    hasSellerReview: () => false,
    rating: () => ({value: 0, count: 0}),
    seed: () => undefined,
  };
}
