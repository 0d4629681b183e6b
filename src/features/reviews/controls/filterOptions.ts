import {type ReviewFilteringOption, reviewFilteringOptions} from '@/constants/sorting';
import type {ReviewsSummaryItem} from '@/models/reviews';

/** "All", then each number of stars in the summary. */
export const generateFilteredOptions = (
  ratingDistribution: ReviewsSummaryItem['ratingDistribution'] = {},
): ReviewFilteringOption[] =>
  Object.values(reviewFilteringOptions).filter(
    ({filter_attribute: star}) => star === '' || star in ratingDistribution,
  );
