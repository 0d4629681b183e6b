import {View} from 'react-native';
import {useSelector} from 'react-redux';

import type {ReviewImageEntry} from '@/features/reviews/reviewImages';
import type {CatalogProduct} from '@/models/product';
import type {ReviewsSummary} from '@/models/reviews';
import {getProductQuestionsStateBySku, getProductReviewsStateBySku} from '@/state/selectors';

import {ProductQuestions} from './ProductQuestions';
import {ProductReviews} from './ProductReviews';
import type {PageScroll} from '../usePageScroll';

interface CommunitySectionsProps {
  productSKU: string;
  product: CatalogProduct;
  summary: ReviewsSummary | undefined;
  reviewsImages: ReviewImageEntry[];
  scroll: PageScroll;
}

/** The page's reviews and questions. */
export function CommunitySections({
  productSKU,
  product,
  summary,
  reviewsImages,
  scroll,
}: CommunitySectionsProps) {
  const reviews = useSelector(getProductReviewsStateBySku(productSKU));
  const questions = useSelector(getProductQuestionsStateBySku(productSKU));
  return (
    <>
      {summary && (
        <View ref={scroll.sectionRef('reviews')}>
          <ProductReviews
            productSKU={productSKU}
            productId={product.id}
            reviews={summary}
            productReviews={reviews}
            reviewsImages={reviewsImages}
          />
        </View>
      )}
      {questions && (
        <ProductQuestions
          productSKU={productSKU}
          productQuestions={questions}
          questionsNumber={summary?.items[0]?.questions?.total}
        />
      )}
    </>
  );
}
