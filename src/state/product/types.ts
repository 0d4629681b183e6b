/*
 * Defines the action types, the shapes of the backend's answers and the state built from them. The
 * constants are literal types, which lets the reducers' switch statements narrow an action to its
 * payload. An answer doesn't name its product at the top level, so the workflow adds OfProduct
 * before the reducers file the data by sku.
 */
import type {Breadcrumb, ProductListItem} from '@/models/catalogue';
import type {CatalogProduct, CrossSellTab} from '@/models/product';
import type {ProductQuestion, ProductReview, ReviewsSummary} from '@/models/reviews';

export const GET_PRODUCT_INFO_START = 'GET_PRODUCT_INFO_START' as const;
export const GET_PRODUCT_INFO_SUCCESS = 'GET_PRODUCT_INFO_SUCCESS' as const;
export const GET_PRODUCT_INFO_FAIL = 'GET_PRODUCT_INFO_FAIL' as const;
export const CLEAR_PRODUCT_INFO = 'CLEAR_PRODUCT_INFO' as const;
export const GET_PRODUCT_REVIEWS_START = 'GET_PRODUCT_REVIEWS_START' as const;
export const GET_PRODUCT_REVIEWS_SUCCESS = 'GET_PRODUCT_REVIEWS_SUCCESS' as const;
export const GET_PRODUCT_REVIEWS_FAIL = 'GET_PRODUCT_REVIEWS_FAIL' as const;
export const GET_REFINED_PRODUCT_REVIEWS_SUCCESS = 'GET_REFINED_PRODUCT_REVIEWS_SUCCESS' as const;
export const GET_REFINED_PRODUCT_REVIEWS_FAIL = 'GET_REFINED_PRODUCT_REVIEWS_FAIL' as const;
export const RESET_REFINED_PRODUCT_REVIEWS_SUCCESS = 'RESET_REFINED_PRODUCT_REVIEWS_SUCCESS' as const;
export const CLEAR_PRODUCT_REVIEWS = 'CLEAR_PRODUCT_REVIEWS' as const;
export const GET_PRODUCT_QUESTIONS_START = 'GET_PRODUCT_QUESTIONS_START' as const;
export const GET_PRODUCT_QUESTIONS_SUCCESS = 'GET_PRODUCT_QUESTIONS_SUCCESS' as const;
export const GET_PRODUCT_QUESTIONS_FAIL = 'GET_PRODUCT_QUESTIONS_FAIL' as const;
export const CLEAR_PRODUCT_QUESTIONS = 'CLEAR_PRODUCT_QUESTIONS' as const;
export const GET_OTHER_PRODUCTS_START = 'GET_OTHER_PRODUCTS_START' as const;
export const GET_OTHER_PRODUCTS_SUCCESS = 'GET_OTHER_PRODUCTS_SUCCESS' as const;
export const CLEAR_OTHER_PRODUCTS = 'CLEAR_OTHER_PRODUCTS' as const;
export const GET_REVIEW_TYPES_START = 'GET_REVIEW_TYPES_START' as const;
export const GET_REVIEW_TYPES_SUCCESS = 'GET_REVIEW_TYPES_SUCCESS' as const;

/** Values by sku. Undefined for products that haven't been requested or have been removed. */
export type BySku<Value> = {[sku: string]: Value | undefined};

/**
 * Names the product that an action is about. The observers use it as their payload too.
 */
export type OfProduct = {productSKU: string};

export type ProductAnswer = {
  product: CatalogProduct;
  /**
   * May be missing, in which case the entry holds undefined.
   */
  breadcrumbs?: Breadcrumb[];
  reviews_summary: ReviewsSummary;
};

/** The product doesn't exist, there was no response, or it was invalid. */
export type ProductFailure = 'notFound' | 'noAnswer' | 'refused';

/** Loading, loaded with the members of the answer, or failed. */
export type ProductInfoEntry = Partial<ProductAnswer> & {
  /**
   * True from the start of a request, false after a success, and absent after a failure.
   */
  loading?: boolean;
  /**
   * False while loading, true after a failure, and absent after a success. Test it for truth, not
   * for equality with false.
   */
  productFailed?: boolean;
  /**
   * Set only together with productFailed.
   */
  failure?: ProductFailure;
};
export type ProductInfo = {products: BySku<ProductInfoEntry>};

export type ReviewsRequest = OfProduct & {
  productId?: number;
  /**
   * The workflow uses 5 if this is omitted.
   */
  limit?: number;
  /**
   * The workflow starts at 0 if this is omitted.
   */
  page?: number;
  /**
   * The workflow uses 'date' if this is omitted and sends the value as sortBy.
   */
  sort?: string;
  /**
   * The workflow uses 'desc' if this is omitted, which together with the default sort gives the
   * newest reviews first.
   */
  orderBy?: string;
  /**
   * Has no default, so it is passed on as undefined if omitted.
   */
  rating?: number;
  /** Stores the response separately from the product page's reviews. */
  refined?: boolean;
};
export type ReviewsAnswer = {items: ProductReview[]};
/**
 * Both maps get the same list from an ordinary request; a refined one changes only refinedReviews.
 */
export type ProductReviews = {reviews: BySku<ProductReview[]>; refinedReviews: BySku<ProductReview[]>};

export type QuestionsAnswer = {items: ProductQuestion[]};
export type ProductQuestions = {questions: BySku<ProductQuestion[]>};

/**
 * The body wraps its lists in data, which the reducer takes apart into an OtherProductsEntry.
 */
export type RecommendationsAnswer = {
  data: {
    cross_sell_tabs: CrossSellTab[];
    up_sell: ProductListItem[];
    also_bought: ProductListItem[];
    bought_together: ProductListItem[];
  };
};
/**
 * Holds only loading during a request, only the lists after it, and nothing after a failure or
 * clearing.
 */
export type OtherProductsEntry = {
  loading?: boolean;
  crossSellTabs?: CrossSellTab[];
  alsoBoughtProducts?: ProductListItem[];
  upSellProducts?: ProductListItem[];
  boughtTogetherProducts?: ProductListItem[];
};
export type OtherProducts = {otherProducts: BySku<OtherProductsEntry>};

/**
 * Serves both as the backend's answer and as the state. The items are unknown, so a reader has to
 * check their shape before using them.
 */
export type ReviewTypes = {items: unknown[]};
