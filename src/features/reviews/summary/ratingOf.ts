import type {ReviewsSummary} from '@/models/reviews';

/** The average rating with two decimals, and the number of reviews. */
export function ratingOf(summary: ReviewsSummary | undefined): {rating: number; count: number} {
  const {total = 0, value = 0} = summary?.items[0]?.reviews ?? {};
  return {rating: value ? Number((total / value).toFixed(2)) || 0 : 0, count: value};
}
