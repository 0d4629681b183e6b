/*
 * Shows the reviews and the summary of a seller, and accepts a review from a customer who bought
 * from that seller. The right to write comes from an order: the seller's part of it is found, its
 * flag is checked, and the flag is set once the review is stored. Lists use the same paging,
 * sorting and filter by stars as product reviews.
 */
import type {FastifyInstance} from 'fastify';

import {pageOfReviews} from './productReviews';
import type {ReviewsSummary} from '../../../src/models/reviews';
import {refuse} from '../../core/refusals';
import {bodyNumber, bodyRecord, bodyText, queryText, requireCustomer} from '../../core/requests';
import {drawReview} from '../../world/reviews/ReviewBook';
import type {World} from '../../world/World';

export function registerSellerReviews(app: FastifyInstance, {sellerReviews, orders}: World) {
  app.get('/review/seller_summaries', async (request): Promise<ReviewsSummary> => ({
    items: [sellerReviews.summary([queryText(request, 'sellerId') ?? ''])],
  }));

  app.get('/review/seller_reviews', async request =>
    pageOfReviews(request, sellerReviews.published([queryText(request, 'sellerId') ?? '']), review => {
      // Names the fields to leave out, so that the rest can be copied as it is. The date is taken
      // out as well and returns under the name createdAt.
      const {
        date,
        productSku: _sku,
        community: _community,
        verifiedBuyer: _buyer,
        ...record
      } = drawReview(review);
      return {...record, createdAt: date};
    }),
  );

  app.post('/review/seller_reviews', async request => {
    const customer = requireCustomer(request);
    const body = bodyRecord(request);
    const sellerId = bodyNumber(body, 'sellerId', {whole: true});
    const stored = orders.find(String(body.orderIncrementId));
    const suborder =
      stored?.customerId === customer.id
        ? stored.order.suborders?.find(({seller_id}) => seller_id === sellerId)
        : undefined;
    // An unknown order, somebody else's order and an order without this seller all end here with
    // the same answer.
    if (!suborder) {
      throw refuse(400, 'Comanda nu conține produse de la acest vânzător.');
    }
    if (suborder.has_seller_review) {
      throw refuse(409, 'Ai evaluat deja acest vânzător pentru comanda aleasă.');
    }
    // The subject is the seller's number as text, because the lists look it up by the text from
    // the query. An empty title is allowed and stored as undefined.
    sellerReviews.write({
      subject: `${sellerId}`,
      rating: bodyNumber(body, 'rating', {least: 1, most: 5, whole: true}),
      title: bodyText(body, 'title', {least: 0, most: 150}) || undefined,
      body: bodyText(body, 'body', {most: 3000}),
      author: {
        name: `${customer.first_name} ${customer.last_name}`,
        alias: customer.alias,
        customerId: customer.id,
      },
      verifiedBuyer: true,
      photos: [],
    });
    // Set after the writing, so a refused rating or text leaves the order open for another try.
    // The flag belongs to this part of the order, so another order from the same seller allows
    // another review.
    suborder.has_seller_review = true;
    return {success: true};
  });
}
