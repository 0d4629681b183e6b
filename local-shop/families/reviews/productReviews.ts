/*
 * Lists product reviews and their photos, decides who may write one, stores it and counts votes.
 * The question whether a customer may write and the writing itself pass the same gate, so both
 * refuse for the same reasons. Lists go from the book through paging to the drawing of each
 * review, which is told who is reading. The check of photos and the paging are exported, because
 * the routes for own and seller reviews need them too.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import {vote} from './votes';
import type {Page, ProductReview, RecentlyBoughtProduct} from '../../../src/models/reviews';
import {refuse} from '../../core/refusals';
import {
  bodyNumber,
  bodyRecord,
  bodyText,
  queryCount,
  queryList,
  queryText,
  requireCustomer,
} from '../../core/requests';
import type {Article} from '../../world/catalogue/articles';
import {drawReview, latestFirst, type StoredReview} from '../../world/reviews/ReviewBook';
import type {World} from '../../world/World';

type Identified = {Params: {id: string}};

const MOST_PHOTOS = 5;
const RECENT_DAYS = 60;
/**
 * Milliseconds in a day: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;

export function registerProductReviews(app: FastifyInstance, {reviews, catalogue, orders, now}: World) {
  // Looks at what is stored for the product and not only at what is published, so a review that
  // still waits counts as well.
  const hasReviewed = (customerId: number, sku: string) =>
    reviews.of(sku).some(review => review.author.customerId === customerId);
  // Compares articles and not codes, so a purchase under another code of the same article counts.
  // It relies on the catalogue giving the same object each time.
  const hasBought = (customerId: number, article: Article) =>
    orders.purchases(customerId).some(({sku}) => catalogue.article(sku) === article);
  /** The article that a customer may write about, or a refusal. */
  const reviewable = (customerId: number, sku: string): Article => {
    const article = catalogue.article(sku);
    if (!article) {
      throw refuse(409, 'Produsul nu mai poate fi recenzat.');
    }
    if (article.line.typeId) {
      throw refuse(409, 'Cardurile cadou, reîncărcările și serviciile nu pot fi recenzate.');
    }
    // Reviews are stored under the article's own code, which may differ from the one asked for, so
    // the search must use it too.
    if (hasReviewed(customerId, article.sku)) {
      throw refuse(409, 'Ai adăugat deja o recenzie pentru acest produs.');
    }
    return article;
  };
  const find = (id: string) => {
    const review = reviews.find(id);
    if (!review) {
      throw refuse(404, 'Recenzia nu există.');
    }
    return review;
  };

  app.get('/review/reviews', async request =>
    pageOfReviews(request, reviews.published([...new Set(queryList(request, 'productSku'))]), review =>
      drawReview(review, request.customer?.id),
    ),
  );

  app.get('/review/reviews/images', async request => {
    const withPhotos = reviews
      .published([...new Set(queryList(request, 'productSku'))])
      .filter(({images}) => images.length > 0);
    // The filter above has made a new array, so sorting in place does not disturb the book.
    return {items: withPhotos.sort(latestFirst).map(({id, images}) => ({_id: id, images}))};
  });

  app.get('/review/reviews/eligible_post', async request => {
    // A guest gets a 409 with its own text here, like the other reasons for not being eligible,
    // while the routes that write use requireCustomer.
    if (!request.customer) {
      throw refuse(409, 'Pentru a adăuga o recenzie trebuie să fii autentificat.');
    }
    reviewable(request.customer.id, queryText(request, 'sku') ?? '');
    return {is_eligible: true};
  });

  app.get('/review/reviews/recently_bought_products_without_review', async request => {
    const customer = requireCustomer(request);
    // Keyed by the article's code, so an article bought twice appears once. The later purchase in
    // the list replaces the details but keeps the first one's place.
    const waiting = new Map<string, RecentlyBoughtProduct>();
    const since = now().getTime() - RECENT_DAYS * DAY;
    for (const {sku, name, image, date} of orders.purchases(customer.id)) {
      const article = catalogue.article(sku);
      // A purchase exactly 60 days old still counts. A date that cannot be parsed gives NaN, for
      // which the comparison is false, so that purchase is left out.
      if (article && Date.parse(date) >= since && !hasReviewed(customer.id, article.sku)) {
        waiting.set(article.sku, {
          productSku: article.sku,
          productName: name,
          productImageUrl: image,
          registeredAt: date,
        });
      }
    }
    return {items: [...waiting.values()]};
  });

  // Nothing is recorded about the report; the lookup serves to answer 404 for an unknown id.
  app.get<Identified>('/review/reviews/report/:id', async ({params}) => ({_id: find(params.id).id}));
  app.get('/review/review_types', async () => ({items: []}));

  // The router prefers fixed paths to parameters, so "images" or "eligible_post" is not taken for
  // an id.
  app.get<Identified>('/review/reviews/:id', async request =>
    drawReview(find(request.params.id), request.customer?.id),
  );

  app.post('/review/reviews', async request => {
    const customer = requireCustomer(request);
    const body = bodyRecord(request);
    const article = reviewable(customer.id, bodyText(body, 'sku'));
    // Only the boolean true is consent; the text "true" or a 1 is refused.
    if (body.terms !== true) {
      throw refuse(400, 'Trebuie să fii de acord cu termenii și condițiile.');
    }
    // The fields and photos are checked while the argument is built, so a refusal stores nothing.
    // The name and the mark of a verified buyer come from the account and its orders, not from the
    // body.
    const review = reviews.write({
      subject: article.sku,
      productId: article.id,
      rating: bodyNumber(body, 'rating', {least: 1, most: 5, whole: true}),
      title: bodyText(body, 'title', {least: 3, most: 150}),
      body: bodyText(body, 'body', {least: 30, most: 3000}),
      author: {
        name: `${customer.first_name} ${customer.last_name}`,
        alias: customer.alias,
        customerId: customer.id,
      },
      verifiedBuyer: hasBought(customer.id, article),
      photos: readPhotos(body.images),
    });
    return {_id: review.id};
  });

  // One handler makes both routes. The direction also names the field that the body must hold:
  // upvotes for "upvote", downvotes for "downvote".
  for (const direction of ['up', 'down'] as const) {
    app.put<Identified>(`/review/reviews/${direction}vote/:id`, async request => {
      const customer = requireCustomer(request);
      const review = find(request.params.id);
      vote(review, customer.id, direction, bodyRecord(request));
      // Drawn after the vote, which changes the stored review, so the answer already has the new
      // counts.
      const {upvotes, downvotes} = drawReview(review).community!;
      return {community: {upvotes, downvotes}};
    });
  }
}

/**
 * Null or nothing at all means no photos. Five strings pass; a sixth, or an element that is not a
 * string, refuses the whole list.
 */
export function readPhotos(value: unknown): string[] {
  const photos = value ?? [];
  if (
    !Array.isArray(photos) ||
    photos.length > MOST_PHOTOS ||
    photos.some(photo => typeof photo !== 'string')
  ) {
    throw refuse(400, `Poți adăuga cel mult ${MOST_PHOTOS} fotografii.`);
  }
  return photos;
}

/** Pages of reviews and questions count from 0. */
export function pageOfReviews(
  request: FastifyRequest,
  all: StoredReview[],
  draw: (review: StoredReview) => ProductReview,
): Page<ProductReview> {
  // 0 stands for every rating, so a request without the parameter is not filtered.
  const stars = queryCount(request, 'rating', 0);
  const limit = queryCount(request, 'limit', 5, 1);
  const page = queryCount(request, 'page', 0);
  // A copy in either case, because sort and reverse work in place and would otherwise reorder the
  // caller's list.
  const wanted = stars ? all.filter(({rating}) => rating === stars) : [...all];
  const ups = ({strangers, upvoters}: StoredReview) => strangers.up + upvoters.length;
  wanted.sort(
    queryText(request, 'sortBy') === 'upvotes' ? (one, other) => ups(other) - ups(one) : latestFirst,
  );
  // Sorting puts the highest or latest first, and only "asc" turns that round; other values leave
  // it as it is.
  if (queryText(request, 'orderBy') === 'asc') {
    wanted.reverse();
  }
  // With 12 reviews and a limit of 5, page 2 is the slice from 10 to 15, which holds two, and
  // there are 3 pages. An empty list still has one page, and a page past the end has no items.
  return {
    items: wanted.slice(page * limit, (page + 1) * limit).map(draw),
    meta: {page, total_pages: Math.max(1, Math.ceil(wanted.length / limit))},
  };
}
