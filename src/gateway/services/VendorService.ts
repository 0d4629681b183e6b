/*
 * Reads marketplace sellers, their categories and their reviews. The paths differ by subject:
 * sellers are under "cms", categories under "catalog", and reviews and their summaries under
 * "review". Each method returns the axios promise unchanged.
 */
import type {Seller, SellerCategory} from '@/models/catalogue';
import type {Page, ProductReview, ReviewsSummary} from '@/models/reviews';

import {pathOf} from '../pathOf';
import {ApiService} from './ApiService';
import {withoutEmptyRating} from './withoutEmptyRating';

type VendorReviewsParams = {
  limit: number;
  sellerId: number;
  page: number;
  sortBy: string;
  orderBy: string;
  rating?: number;
};

/** Marketplace sellers, their categories and reviews. */
export class VendorService extends ApiService {
  getVendorsInfo(ids: number[]) {
    // Repeated ids are requested once: [7, 7, 9] gives "filter=id:7&filter=id:9". An empty list
    // sends no filter at all.
    const filters = [...new Set(ids)].map(id => `filter=id:${id}`).join('&');
    return this.apiClient.get<{sellers: Seller[]}>(`cms/sellers/?${filters}`);
  }

  getVendorInfoById(id: number) {
    return this.apiClient.get<{seller: Seller}>(pathOf`cms/sellers/${id}`);
  }

  /**
   * Searches by filter, so the answer is a list even for one key, unlike the single `seller` of
   * `getVendorInfoById`.
   */
  getVendorInfoByKey(key: string) {
    return this.apiClient.get<{sellers: Seller[]}>(pathOf`cms/sellers/?filter=url_key:${key}`);
  }

  getVendorCategories(id: number) {
    return this.apiClient.get<{categories: SellerCategory[]}>(pathOf`catalog/sellers/${id}/categories`);
  }

  /** Arrow functions, because callers may detach them from the object. */
  readonly getVendorReviews = (params: VendorReviewsParams) =>
    this.apiClient.get<Page<ProductReview>>('/review/seller_reviews', {
      params: withoutEmptyRating(params),
    });

  readonly getVendorReviewSummaries = (id: number) =>
    this.apiClient.get<ReviewsSummary>(pathOf`/review/seller_summaries?sellerId=${id}`);
}
