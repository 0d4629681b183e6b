import type {ReviewSubject} from './AddReview/useReviewForm';

/** Answers that tell which products still wait for a review. */
export const toReviewKey = ['products to review'];

/** The sending of one review. */
export const reviewKey = (subject: ReviewSubject) => ['review', subject];
