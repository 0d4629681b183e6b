import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {useRequest} from '@/features/requests/useRequest';
import type {ProductVariations} from '@/features/reviews/productVariations';
import {VMReviewCard} from '@/features/reviews/VMReviewCard/VMReviewCard';
import {Services} from '@/gateway/services/Services';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

interface ReviewOfPhotoProps {
  reviewId: string;
  variations: ProductVariations;
}

/** The review that a photo belongs to. Cached by its id, because it can have several photos. */
export function ReviewOfPhoto({reviewId, variations}: ReviewOfPhotoProps) {
  const {width} = useWindowDimensions();
  const {
    data: review,
    hasFailed,
    reload,
  } = useRequest(['review', reviewId], async () => (await Services.reviewService.getReview(reviewId)).data);

  return (
    <View style={styles.card}>
      {review ? (
        // The key resets the vote for another review.
        <VMReviewCard
          key={review._id}
          review={review}
          tags={variations[review.productSku ?? '']}
          withReviewImages={false}
        />
      ) : hasFailed ? (
        <LoadFailure onRetry={() => void reload()} />
      ) : (
        <SkeletonContent
          isLoading
          containerStyle={styles.skeleton}
          layout={[
            {width: 220, height: 40},
            {width: width - 42, height: 200},
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE},
  skeleton: {gap: SMALL_SIZE},
});
