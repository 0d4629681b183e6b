import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {AddReviewSheet} from '@/features/reviews/AddReview/AddReviewSheet';
import {useAddReview} from '@/features/reviews/AddReview/useAddReview';
import type {ReviewImageEntry} from '@/features/reviews/reviewImages';
import {AverageRating} from '@/features/reviews/summary/AverageRating';
import {ratingOf} from '@/features/reviews/summary/ratingOf';
import {VMReviewDistributionStats} from '@/features/reviews/summary/VMReviewDistributionStats';
import {t} from '@/i18n';
import type {ProductReview, ReviewsSummary} from '@/models/reviews';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {Section} from '../Section';
import {NewestReview} from './NewestReview';
import {SectionAction} from './SectionAction';

interface ProductReviewsProps {
  productSKU: string;
  productId: number;
  reviews: ReviewsSummary;
  /** The newest reviews; undefined while they load. */
  productReviews?: ProductReview[];
  reviewsImages: ReviewImageEntry[];
}

/** The product's rating and newest review, or a button to write the first one. */
export function ProductReviews({
  productSKU,
  productId,
  reviews,
  productReviews = [],
  reviewsImages,
}: ProductReviewsProps) {
  const {roles} = useTheme();
  const navigation = useAppNavigation();
  const adding = useAddReview(productSKU, productId, 'error');
  const {rating, count} = ratingOf(reviews);
  const summary = reviews.items[0];
  const hasDistribution = Boolean(summary?.ratingDistribution);
  const newest = productReviews[0];

  const openReviews = (selectedRate?: number) => {
    if (navigation.isFocused()) {
      navigation.navigate(ScreenRoutes.ReviewsScreen, {
        productSKU,
        reviews,
        rating,
        reviewsImages,
        selectedRate,
      });
    }
  };

  return (
    <Section
      testID="Product/Reviews"
      title={t('product:reviewsTitle')}
      count={`(${count === 1 ? t('product:singleReview') : t('product:numberOfReviews', {numberOfReviews: count})})`}
    >
      <CardFrame style={styles.card}>
        {!hasDistribution && !newest && (
          <Text variant="body" style={styles.block}>
            {t('product:noReviewsTitle')}
          </Text>
        )}
        {hasDistribution && (
          <View style={styles.block}>
            <AverageRating rating={rating} />
            <View style={[styles.divider, {backgroundColor: roles.divider}]} />
            <VMReviewDistributionStats {...summary} onSelectedRate={openReviews} />
            {newest && (
              <>
                <View style={[styles.divider, {backgroundColor: roles.divider}]} />
                <NewestReview review={newest} productSKU={productSKU} productId={productId} />
              </>
            )}
          </View>
        )}
        <SectionAction
          hasDivider={hasDistribution || !newest}
          isBusy={adding.isChecking}
          testID="Product/Reviews/Action"
          onPress={() => (hasDistribution ? openReviews() : adding.start())}
        >
          {hasDistribution ? t('product:seeAllReviews') : t('product:addReview')}
        </SectionAction>
      </CardFrame>
      <AddReviewSheet
        isOpen={adding.isOpen}
        subject={{productSKU, productID: productId}}
        onClose={adding.close}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE},
  block: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  divider: {height: 1},
});
