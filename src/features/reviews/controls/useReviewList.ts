/*
 * Keeps the chosen sort order and star filter as state and loads the matching reviews page by
 * page. Both choices are part of the request key, so a new choice gives a new key, while pages are
 * counted from 0.
 */
import {useState} from 'react';

import {usePagedRequest} from '@/features/requests/usePagedRequest';
import type {ReviewOrder} from '@/gateway/services/ReviewService';
import type {Page, ProductReview} from '@/models/reviews';

import {pageOf} from '../pageOf';
import type {StarFilter} from './ReviewFilterSheetContent';

type Choices = {page: number; sortBy: ReviewOrder; rating: StarFilter};

/** A list of reviews with its sort order and star filter. Selecting the current value again reloads the list. */
export function useReviewList(
  key: readonly unknown[],
  request: (choices: Choices) => Promise<{data: Page<ProductReview>}>,
  selectedRate: StarFilter = '',
) {
  const [sorting, setSorting] = useState<ReviewOrder>('date');
  // `selectedRate` is only the initial value: a different one in a later render doesn't change the
  // filter.
  const [stars, setStars] = useState(selectedRate);
  const list = usePagedRequest(
    [...key, sorting, stars],
    async page => pageOf((await request({page, sortBy: sorting, rating: stars})).data),
    {firstPage: 0, idOf: ({_id}) => _id},
  );

  return {
    list,
    sorting,
    // Setting an equal state would leave the key unchanged and load nothing, hence the explicit
    // reload.
    changeSorting: (order: ReviewOrder) => (order === sorting ? void list.reload() : setSorting(order)),
    stars,
    changeStars: (filter: StarFilter) => (filter === stars ? void list.reload() : setStars(filter)),
  };
}
