/*
 * Lets signed-in customers list, change and delete the reviews that they wrote. The list passes
 * through two optional filters and then the paging shared with product reviews. A change or
 * deletion first looks the review up by id and by writer, then works on the stored object itself,
 * so other routes that read the same book see the result.
 */
import type {FastifyInstance} from 'fastify';

import {pageOfReviews, readPhotos} from './productReviews';
import type {Customer} from '../../../src/models/customer';
import {refuse} from '../../core/refusals';
import {bodyNumber, bodyRecord, bodyText, queryList, queryText, requireCustomer} from '../../core/requests';
import {drawReview, type StoredReview} from '../../world/reviews/ReviewBook';
import type {World} from '../../world/World';

type Identified = {Params: {id: string}};

export function registerOwnReviews(app: FastifyInstance, {reviews, catalogue}: World) {
  // The writer's own id is passed as the reader's. The product's name and picture are left out
  // when the review is marked as without a product or the catalogue has no such article.
  const draw = (review: StoredReview) => {
    const article = catalogue.article(review.subject);
    return {
      ...drawReview(review, review.author.customerId),
      productId: review.productId,
      status: reviews.statusOf(review),
      ...(!review.withoutProduct && article && {productName: article.name, productImage: article.image}),
    };
  };
  const findOwn = (customer: Customer, id: string) => {
    const review = reviews.find(id);
    // An unknown id gives undefined, which differs from the customer's id too, so a missing review
    // and somebody else's get the same 404.
    if (review?.author.customerId !== customer.id) {
      throw refuse(404, 'Recenzia nu există.');
    }
    return review;
  };

  app.get('/customer/reviews', async request => {
    const productIds = queryList(request, 'productId').map(Number);
    // The status is compared as text because "0" is a valid choice: as a number it would be falsy
    // and switch the filter off.
    const status = queryText(request, 'status');
    const own = reviews
      .byCustomer(requireCustomer(request).id)
      .filter(review => !productIds.length || productIds.includes(review.productId ?? 0))
      .filter(review => !status || `${reviews.statusOf(review)}` === status);
    return pageOfReviews(request, own, draw);
  });

  app.put<Identified>('/customer/reviews/:id', async request => {
    const review = findOwn(requireCustomer(request), request.params.id);
    const body = bodyRecord(request);
    const photos = readPhotos(body.images);
    const removed = Array.isArray(body.deleteImages) ? body.deleteImages : [];
    // The new values are all checked while this argument is built, before the stored review is
    // touched. With a good title and a body of 10 characters, the call throws and the old title
    // stays.
    Object.assign(review, {
      rating: bodyNumber(body, 'rating', {least: 1, most: 5, whole: true}),
      title: bodyText(body, 'title', {least: 3, most: 150}),
      body: bodyText(body, 'body', {least: 30, most: 3000}),
      images: review.images.filter(image => !removed.includes(image)),
    });
    // The photos were checked at the start, so a wrong list is refused before the text of the
    // review changes.
    reviews.addPhotos(review, photos);
    return {_id: review.id};
  });

  app.delete<Identified>('/customer/reviews/:id', async request => {
    const review = findOwn(requireCustomer(request), request.params.id);
    reviews.remove(review);
    return {success: true};
  });
}
