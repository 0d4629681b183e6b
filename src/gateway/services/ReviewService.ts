import type {AxiosResponse} from 'axios';

import type {Page, ProductReview, QuestionComment} from '@/models/reviews';

import {pathOf} from '../pathOf';
import {ApiService} from './ApiService';
import {withoutEmptyRating} from './withoutEmptyRating';

type ProductReviewsParams = {
  limit: number;
  page: number;
  sortBy: string;
  orderBy: string;
  productSku: string;
  rating?: number;
};

type OnDone = (answer: AxiosResponse) => void;

/** Reports and comments are sent off: a failure is nobody's business but the developer's. */
function sendOff(request: Promise<AxiosResponse>, onDone: OnDone) {
  // Not the error itself: it holds the request with the customer's token.
  request.then(onDone, (error: unknown) => console.warn(`Review request failed: ${error}`));
}

export class ReviewService extends ApiService {
  /** Callers may take this operation away from its object. */
  readonly getProductReviews = (params: ProductReviewsParams) =>
    this.apiClient.get<Page<ProductReview>>('/review/reviews/', {params: withoutEmptyRating(params)});

  async reportReview(id: string, onDone: OnDone) {
    sendOff(this.apiClient.get(pathOf`review/reviews/report/${id}`), onDone);
  }

  async reportReviewComment(id: string, onDone: OnDone) {
    sendOff(this.apiClient.get(pathOf`review/reviews/report/${id}`), onDone);
  }

  async addComment(comment: Pick<QuestionComment, 'body'>, review: ProductReview, onDone: OnDone) {
    const body = {
      body: comment.body,
      customerName: review.customer.name,
      parentId: review._id,
      productId: review.productId,
    };
    sendOff(this.apiClient.post('/review/reviews', body), onDone);
  }
}
