import {useState} from 'react';

import {useRequest} from '@/features/requests/useRequest';
import {toReviewKey} from '@/features/reviews/reviewRequests';
import type {Id} from '@/models/common';

import type {ReviewCandidate} from './reviewCandidates';

/**
 * The stars of an order's products, and the review form that they open. If it stays unknown which products can be
 * reviewed, there are no stars.
 */
export function useProductReview(order: Id, load: () => Promise<ReviewCandidate[]>, isEnabled: boolean) {
  const {data: candidates} = useRequest([...toReviewKey, order], load, {isEnabled});
  const [review, setReview] = useState({subject: {productSKU: '', productID: 0}, preRating: 0});
  const [isOpen, setIsOpen] = useState(false);

  return {
    /** What the stars of a product do. Undefined: it has none, because it can't be reviewed or was already. */
    ratingOf: (sku: string) => {
      const candidate = candidates?.find(({productSku}) => productSku === sku);
      return (
        candidate &&
        ((preRating: number) => {
          setReview({subject: {productSKU: sku, productID: candidate.productId}, preRating});
          setIsOpen(true);
        })
      );
    },
    /** For `AddReviewSheet`. */
    sheet: {...review, isOpen, onClose: () => setIsOpen(false)},
  };
}
