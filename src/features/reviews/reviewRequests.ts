import type {ProductReview} from '@/models/reviews';

import type {ReviewSubject} from './AddReview/useReviewForm';

/** Answers that tell which products still wait for a review. */
export const toReviewKey = ['products to review'];

/** The sending of one review. */
export const reviewKey = (subject: ReviewSubject) => ['review', subject];

/** The saving of an edited review. Meanwhile it can't be edited again: the form would begin with the old text. */
export const editedReviewKey = ({_id}: ProductReview) => ['edited review', _id];
