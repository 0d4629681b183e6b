/*
 * Puts the routes for product reviews, a customer's own reviews, seller reviews and questions on
 * one app, giving each the same world, so that what one stores another can show. The rating of the
 * app is handled here and needs no world: it remembers only who has rated, in a set that lives as
 * long as the registration.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import {refuse} from '../core/refusals';
import {bodyNumber, bodyRecord, header} from '../core/requests';
import type {World} from '../world/World';
import {registerOwnReviews} from './reviews/ownReviews';
import {registerProductReviews} from './reviews/productReviews';
import {registerQuestions} from './reviews/questions';
import {registerSellerReviews} from './reviews/sellerReviews';

export function registerReviews(app: FastifyInstance, world: World) {
  registerProductReviews(app, world);
  registerOwnReviews(app, world);
  registerSellerReviews(app, world);
  registerQuestions(app, world);
  registerAppRating(app);
}

/** Everybody may rate the app once; a guest is known by the device. */
function registerAppRating(app: FastifyInstance) {
  const rated = new Set<string>();
  // The prefix keeps customer 5 apart from a device named 5. A guest who signs in becomes a
  // different rater.
  const raterOf = (request: FastifyRequest) =>
    request.customer ? `customer ${request.customer.id}` : `device ${header(request, 'x-mobile-device-id')}`;
  const checkFirstTime = (request: FastifyRequest) => {
    if (rated.has(raterOf(request))) {
      throw refuse(409, 'Ai plasat deja o recenzie.');
    }
  };

  app.get('/review/mobile_app_reviews/eligible_post', async request => {
    checkFirstTime(request);
    return {is_eligible: true};
  });

  app.post('/review/mobile_app_reviews', async request => {
    checkFirstTime(request);
    // Called for its refusal alone; the number of stars is not kept. A rating of 0 or 6 throws
    // before the rater is added, so another try is possible.
    bodyNumber(bodyRecord(request), 'rating', {least: 1, most: 5, whole: true});
    rated.add(raterOf(request));
    return {success: true};
  });
}
