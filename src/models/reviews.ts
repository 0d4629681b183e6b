import type {Id, Flag} from './common';

export type Page<T> = {items: T[]; meta: {page: number; total_pages: number}};

export type Votes = {
  upvotes: number;
  downvotes: number;
  customers_upvoting: Id[];
  customers_downvoting: Id[];
}; // voters = Customer.id, same JSON type

export type ProductReview = {
  _id: string;
  productSku?: string; // product reviews: sku of the variant, chooses the variant labels
  date?: string; // product reviews and own reviews
  createdAt?: string; // seller reviews (they have no date)
  rating: number; // 1 to 5
  title?: string;
  body: string;
  images?: string[]; // file names: {BANNERS_CDN_URL}/reviews-files/{_id}/{name}
  customer: {name: string; alias?: string}; // a non-empty alias wins
  createdByCurrentUser?: Flag; // edit link " (editeaza recenzia)"
  verifiedBuyer?: Flag; // "Achizitie verificata", product reviews only
  recommendProduct?: Flag; // carried, not shown
  community?: Votes; // product reviews only
  // own reviews only:
  productId?: number;
  status?: 0 | 1 | 2; // waiting, approved, rejected
  productName?: string; // absent = product no longer sold
  productImage?: string;
};

export type ReviewsSummaryItem = {
  reviews: {total: number; value: number}; // total = SUM OF STARS, value = NUMBER of reviews
  ratingDistribution?: {[star in '1' | '2' | '3' | '4' | '5']?: number}; // left out completely without any review
  questions?: {total: number}; // products only
};
export type ReviewsSummary = {items: ReviewsSummaryItem[]}; // one entry

export type ProductQuestion = {
  _id: string;
  productSku: string;
  body: string;
  date: string;
  customer: {name: string; alias?: string};
  community: {upvotes: number; downvotes: number};
  customers_upvoting?: Id[];
  customers_downvoting?: Id[];
  customers_sameQuestion?: Id[]; // beside community, not in it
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
