import type {Id, Flag} from './common';

export type Page<T> = {items: T[]; meta: {page: number; total_pages: number}}; // pages from 0

export type Votes = {
  upvotes: number;
  downvotes: number;
  customers_upvoting: Id[]; // `Customer.id` of the voters
  customers_downvoting: Id[];
};

export type ProductReview = {
  _id: string;
  productSku?: string; // of the variant that was bought
  date?: string; // of reviews of products
  createdAt?: string; // of reviews of sellers, in place of `date`
  rating: number; // stars
  title?: string;
  body: string;
  images?: string[]; // file names: see `getReviewImagePath`
  customer: {name: string; alias?: string}; // the alias is shown when there is one
  createdByCurrentUser?: Flag;
  verifiedBuyer?: Flag;
  recommendProduct?: Flag;
  community?: Votes; // of reviews of products
  // only in the customer's own reviews:
  productId?: number;
  status?: 0 | 1 | 2; // waiting, approved, rejected
  productName?: string; // absent: no longer sold
  productImage?: string;
};

export type ReviewsSummaryItem = {
  reviews: {total: number; value: number}; // `total` is the SUM of stars, `value` the number of reviews
  ratingDistribution?: {[star in '1' | '2' | '3' | '4' | '5']?: number}; // absent without reviews
  questions?: {total: number}; // of products
};
export type ReviewsSummary = {items: ReviewsSummaryItem[]}; // a single one

export type ProductQuestion = {
  _id: string;
  productSku: string;
  body: string;
  date: string;
  customer: {name: string; alias?: string};
  community: {upvotes: number; downvotes: number};
  customers_upvoting?: Id[];
  customers_downvoting?: Id[];
  customers_sameQuestion?: Id[];
  children?: QuestionComment[];
};
export type QuestionComment = {
  _id: string;
  customer: {name: string};
  date: string;
  body: string;
  community: Votes;
};

export type RecentlyBoughtProduct = {
  productSku: string;
  productName: string;
  productImageUrl?: string;
  registeredAt?: string;
};
