import {useState} from 'react';

import {GIFT_CARD_SKU} from '@/constants/constants';
import {useRequest} from '@/features/requests/useRequest';
import {toReviewKey} from '@/features/reviews/reviewRequests';
import type {Id} from '@/models/common';
import type {OrderItem} from '@/models/orders';

import {allOrdersKey} from '../orderRequests';
import type {ReviewCandidate} from './reviewCandidates';

/** What the stars of a bought product do. "pending": it isn't known yet whether it has any. */
export type Stars = ((rating: number) => void) | 'pending' | undefined;

/** Gift cards have no stars. Neither have services, which are the lines without a picture. */
const mayHaveStars = ({product_sku, additional_data}: OrderItem) =>
  product_sku !== GIFT_CARD_SKU && Boolean(additional_data.image_url);

/**
 * The stars of an order's products, and the review form that they open. If it stays unknown which products can be
 * reviewed, there are no stars.
 */
export function useProductReview(order: Id, load: () => Promise<ReviewCandidate[]>, isEnabled: boolean) {
  const {data: candidates, isLoading} = useRequest([...toReviewKey, order], load, {isEnabled});
  const [review, setReview] = useState({subject: {productSKU: '', productID: 0}, preRating: 0});
  const [isOpen, setIsOpen] = useState(false);

  return {
    /** Undefined: the product can't be reviewed, or was already. */
    starsOf: (product: OrderItem): Stars => {
      if (isLoading) {
        return mayHaveStars(product) ? 'pending' : undefined;
      }
      const candidate = candidates?.find(({productSku}) => productSku === product.product_sku);
      return (
        candidate &&
        (preRating => {
          setReview({subject: {productSKU: candidate.productSku, productID: candidate.productId}, preRating});
          setIsOpen(true);
        })
      );
    },
    /** For `AddReviewSheet`. */
    sheet: {...review, isOpen, refreshes: [allOrdersKey], onClose: () => setIsOpen(false)},
  };
}
