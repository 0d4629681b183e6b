import type {
  Page,
  ProductQuestion,
  ProductReview,
  QuestionComment,
  RecentlyBoughtProduct,
  ReviewsSummary,
  Votes,
} from '@/models/reviews';

import {anything, flag, id, listOf, number, optional, recordOf, text, withDefault} from './forms';

const votes = recordOf<Votes>({customers_upvoting: listOf(id), customers_downvoting: listOf(id)});

const review = recordOf<ProductReview>({
  _id: id,
  body: text,
  images: optional(listOf<string>(id)),
  customer: recordOf({name: text}),
  createdByCurrentUser: optional(flag),
  verifiedBuyer: optional(flag),
  recommendProduct: optional(flag),
  community: optional(votes),
});

const question = recordOf<ProductQuestion>({
  _id: id,
  productSku: text,
  body: text,
  date: text,
  customer: recordOf({name: text}),
  community: recordOf({}),
  customers_upvoting: optional(listOf(id)),
  customers_downvoting: optional(listOf(id)),
  customers_sameQuestion: optional(listOf(id)),
  children: optional(
    listOf(
      recordOf<QuestionComment>({
        _id: id,
        customer: recordOf({name: text}),
        date: text,
        body: text,
        community: votes,
      }),
    ),
  ),
});

type PageMeta = Page<unknown>['meta'];

/** Without a count of pages there is a single one. */
const pageMeta = withDefault(
  recordOf<PageMeta>({page: withDefault(number, 0), total_pages: withDefault(number, 1)}),
  {page: 0, total_pages: 1},
);

const reviews = recordOf<Page<ProductReview>>({items: listOf(review), meta: pageMeta});

export const reviewsSummary = recordOf<ReviewsSummary>({
  items: listOf(
    recordOf({
      reviews: withDefault(recordOf({}), {total: 0, value: 0}),
      ratingDistribution: optional(recordOf({})),
      questions: optional(recordOf({})),
    }),
  ),
});

/** For requests by product, the list contains only ids. */
const ownReviews = recordOf<Page<Omit<ProductReview, 'customer'>>>({
  items: listOf(
    recordOf({
      _id: text,
      body: text,
      status: optional(number),
      images: optional(listOf<string>(id)),
      community: anything,
    }),
  ),
  meta: pageMeta,
});

/** The response's content doesn't matter: the vote has succeeded. */
const voted = withDefault(recordOf<{community?: Votes}>({community: optional(votes)}), {});

const eligibility = recordOf<{is_eligible: boolean}>({is_eligible: flag});

export const reviewsAnswers = {
  'GET review/reviews': reviews,
  'GET review/reviews/*': review,
  'GET review/reviews/eligible_post': eligibility,
  'GET review/mobile_app_reviews/eligible_post': eligibility,
  'GET review/reviews/recently_bought_products_without_review': recordOf<{items: RecentlyBoughtProduct[]}>({
    items: listOf(recordOf({productSku: text, productName: text})),
  }),
  'GET customer/reviews': ownReviews,
  'PUT review/reviews/upvote/*': voted,
  'PUT review/reviews/downvote/*': voted,
  'PUT review/questions/upvote/*': voted,
  'PUT review/questions/downvote/*': voted,
  'GET review/reviews/images': recordOf<{items: Pick<ProductReview, '_id' | 'images'>[]}>({
    items: listOf(recordOf({_id: id, images: optional(listOf<string>(id))})),
  }),
  'GET review/seller_reviews': reviews,
  'GET review/seller_summaries': reviewsSummary,
  'GET review/questions': recordOf<Page<ProductQuestion>>({items: listOf(question), meta: pageMeta}),
};
