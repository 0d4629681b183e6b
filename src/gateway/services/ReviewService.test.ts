/*
 * Pins down the exact address that a page of reviews is requested with, including the order of its
 * parameters.
 */
import {scriptGateway} from '@/testing/scriptedGateway';

import {ReviewService} from './ReviewService';

afterEach(() => jest.restoreAllMocks());

test('a page of reviews is requested by stars, then by product', async () => {
  const gateway = scriptGateway();
  // The outcome doesn't matter here, only the recorded request.
  await new ReviewService()
    .getReviewsPage({skus: ['A', 'B'], page: 0, sortBy: 'date', rating: 4})
    .catch(() => undefined);
  expect(gateway.names()).toEqual([
    'GET review/reviews/?limit=5&page=0&sortBy=date&orderBy=desc&rating=4&productSku=A&productSku=B',
  ]);
});
