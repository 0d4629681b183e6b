/*
 * Reads and writes product reviews and questions, votes on them and reports them. The reports and
 * `addComment` go through `sendOff`, which calls back on success and logs a failure; the other
 * methods return the axios promise and leave failures to the caller. Pages of reviews and of
 * questions share the query built by `listQuery`, and votes that name the customer share
 * `voteBody`.
 */
import type {AxiosResponse} from 'axios';

import type {Id} from '@/models/common';
import type {
  Page,
  ProductQuestion,
  ProductReview,
  QuestionComment,
  RecentlyBoughtProduct,
  Votes,
} from '@/models/reviews';

import {pathOf} from '../pathOf';
import {ApiService} from './ApiService';
import {withoutEmptyRating} from './withoutEmptyRating';

/**
 * Sent as axios `params`. Unlike `ListPage`, it covers a single SKU and lets the caller choose the
 * limit and the direction of sorting.
 */
type ProductReviewsParams = {
  limit: number;
  page: number;
  sortBy: string;
  orderBy: string;
  productSku: string;
  rating?: number;
};

export type ReviewOrder = 'date' | 'upvotes';

/** A page of the reviews or questions of a product's variants. Pages count from 0. */
type ListPage = {skus: string[]; page: number; sortBy: ReviewOrder; rating?: number | ''};

type NewProductReview = {
  body: string;
  productId?: number;
  rating: number;
  title: string;
  /**
   * The literal type makes it impossible to build a review without the accepted terms.
   */
  terms: true;
  /** "data:image/jpg;base64,…" */
  images: string[];
  sku: string;
};

type NewSellerReview = {
  sellerId: number;
  sellerName: string;
  orderIncrementId: string;
  rating: number;
  body: string;
  title?: string;
};

type ReviewChange = Pick<NewProductReview, 'rating' | 'title' | 'body' | 'images'> & {
  /** File names. */
  deleteImages: string[];
};

export type Direction = 'up' | 'down';

/** 1 casts a vote, -1 takes it back. */
type VoteValue = 1 | -1;

/**
 * Applies to the lists of a product's reviews and questions and to the customer's own reviews.
 */
const PAGE_SIZE = 5;

/**
 * A rating of undefined, 0 or '' adds no parameter. Each SKU adds its own `productSku`. Page 1 of
 * SKU "A" by upvotes without a rating gives
 * "?limit=5&page=1&sortBy=upvotes&orderBy=desc&productSku=A".
 */
const listQuery = ({skus, page, sortBy, rating}: ListPage) =>
  pathOf`?limit=${PAGE_SIZE}&page=${page}&sortBy=${sortBy}&orderBy=desc` +
  (rating ? pathOf`&rating=${rating}` : '') +
  skus.map(sku => pathOf`&productSku=${sku}`).join('');

/**
 * The direction becomes part of the key: "up" with 1 gives `upvotes: 1`, and taking that vote back
 * gives `upvotes: -1`.
 */
const voteBody = (direction: Direction, customerId: Id, value: VoteValue) => ({
  communityCustomerId: customerId,
  [`${direction}votes`]: value,
});

type OnDone = (answer: AxiosResponse) => void;

/** Reports and comments aren't awaited; failures are only logged. */
function sendOff(request: Promise<AxiosResponse>, onDone: OnDone) {
  // Not the error itself, which contains the request with the customer's token.
  request.then(onDone, (error: unknown) => console.warn(`Review request failed: ${error}`));
}

export class ReviewService extends ApiService {
  /** An arrow function, because callers may detach it from the object. */
  readonly getProductReviews = (params: ProductReviewsParams) =>
    this.apiClient.get<Page<ProductReview>>('/review/reviews/', {params: withoutEmptyRating(params)});

  getReviewsPage(list: ListPage) {
    // `listQuery` has already put its values through `pathOf`, so a plain template joins the
    // parts.
    return this.apiClient.get<Page<ProductReview>>(`/review/reviews/${listQuery(list)}`);
  }

  getReview(id: string) {
    return this.apiClient.get<ProductReview>(pathOf`/review/reviews/${id}`);
  }

  /** Rejects if the customer can't review the product. */
  checkEligibility(sku: string, productId: Id) {
    return this.apiClient.get<{is_eligible: boolean}>(
      pathOf`review/reviews/eligible_post?sku=${sku}&productId=${productId}`,
    );
  }

  addProductReview(review: NewProductReview) {
    return this.apiClient.post('/review/reviews', review);
  }

  addSellerReview(review: NewSellerReview) {
    return this.apiClient.post('/review/seller_reviews', review);
  }

  /**
   * The direction is sent twice, in the path and in the body: an upvote is a PUT to
   * "review/reviews/upvote/<id>" with `upvotes: 1`. Taking it back uses the same path and only
   * changes the value to -1.
   */
  voteReview(id: string, direction: Direction, customerId: Id, value: VoteValue = 1) {
    return this.apiClient.put<{community?: Votes}>(
      pathOf`review/reviews/${`${direction}vote`}/${id}`,
      voteBody(direction, customerId, value),
    );
  }

  getOwnReviews(page: number, status?: number) {
    // Compared with undefined and not tested for truth, so that a status of 0 is still sent as a
    // filter.
    const ofStatus = status === undefined ? '' : pathOf`&status=${status}`;
    return this.apiClient.get<Page<ProductReview>>(
      pathOf`/customer/reviews?limit=${PAGE_SIZE}&page=${page}&sortBy=date&orderBy=desc` + ofStatus,
    );
  }

  /** The customer's reviews of these products. They hold little more than their ids. */
  getOwnReviewsOf(productIds: Id[]) {
    // Asks for a single page of up to 999 reviews; no further page is requested. With an empty
    // list no product filter is sent, so the request isn't limited to certain products.
    return this.apiClient.get<Page<ProductReview>>(
      `/customer/reviews?limit=999&page=0${productIds.map(id => pathOf`&productId=${id}`).join('')}`,
    );
  }

  changeOwnReview(id: string, change: ReviewChange) {
    return this.apiClient.put(pathOf`/customer/reviews/${id}`, change);
  }

  getProductsToReview() {
    return this.apiClient.get<{items: RecentlyBoughtProduct[]}>(
      '/review/reviews/recently_bought_products_without_review',
    );
  }

  /**
   * Accepts the same list as `getReviewsPage`, so a rating, if given, is sent for questions too.
   */
  getQuestionsPage(list: ListPage) {
    return this.apiClient.get<Page<ProductQuestion>>(`/review/questions/${listQuery(list)}`);
  }

  askQuestion(question: {body: string; productId?: number; sku: string}) {
    return this.apiClient.post('/review/questions', question);
  }

  /** No body: the token identifies the customer. */
  voteQuestion(id: string, direction: Direction) {
    return this.apiClient.put(pathOf`review/questions/${`${direction}vote`}/${id}`);
  }

  /**
   * Uses the same path as `voteQuestion`. The difference is the body, which names the customer and
   * can take a vote back.
   */
  voteComment(id: string, direction: Direction, customerId: Id, value: VoteValue = 1) {
    return this.apiClient.put<{community?: Votes}>(
      pathOf`review/questions/${`${direction}vote`}/${id}`,
      voteBody(direction, customerId, value),
    );
  }

  /** Changes data although it is a GET. */
  markSameQuestion(id: string, customerId: Id) {
    return this.apiClient.get(
      pathOf`/review/questions/sameQuestion/${id}?communityCustomerId=${customerId}&sameQuestion=1`,
    );
  }

  /**
   * The returned promise resolves once the request is under way, not when it is answered. Only
   * `onDone` tells that it succeeded; after a failure it isn't called.
   */
  async reportReview(id: string, onDone: OnDone) {
    sendOff(this.apiClient.get(pathOf`review/reviews/report/${id}`), onDone);
  }

  /**
   * Comments are posted as reviews with a parent, see `addComment`, and they are reported under
   * the same path as reviews.
   */
  async reportReviewComment(id: string, onDone: OnDone) {
    sendOff(this.apiClient.get(pathOf`review/reviews/report/${id}`), onDone);
  }

  async addComment(comment: Pick<QuestionComment, 'body'>, review: ProductReview, onDone: OnDone) {
    // Goes to the same path as a new review; `parentId` ties the comment to the review it belongs
    // to.
    const body = {
      body: comment.body,
      customerName: review.customer.name,
      parentId: review._id,
      productId: review.productId,
    };
    sendOff(this.apiClient.post('/review/reviews', body), onDone);
  }
}
