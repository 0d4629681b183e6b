import {type ReviewFilteringOption, reviewFilteringOptions} from '@/constants/sorting';
import type {ReviewsSummaryItem} from '@/models/reviews';

/** All reviews, then each number of stars that the summary knows. */
export const generateFilteredOptions = (
  ratingDistribution: ReviewsSummaryItem['ratingDistribution'] = {},
): ReviewFilteringOption[] =>
  Object.values(reviewFilteringOptions).filter(
    ({filter_attribute: star}) => star === '' || star in ratingDistribution,
  );
