import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {generateStarList} from '@/components/labels/StarList';
import {useIsChanging} from '@/features/requests/useChange';
import {EditReviewSheet} from '@/features/reviews/EditReview/EditReviewSheet';
import {editedReviewKey} from '@/features/reviews/reviewRequests';
import {ReviewTitle} from '@/features/reviews/VMReviewCard/ReviewTitle';
import type {ProductReview} from '@/models/reviews';
import {getProductReviewsStart} from '@/state/product/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface NewestReviewProps {
  review: ProductReview;
  productSKU: string;
  productId: number;
}

/** The start of a review. Customers can edit their own reviews here, once. */
export function NewestReview({review, productSKU, productId}: NewestReviewProps) {
  const dispatch = useAppDispatch();
  const [isEditing, setIsEditing] = useState(false);
  const [isEdited, setIsEdited] = useState(false);
  const isSaving = useIsChanging(editedReviewKey(review));
  const canEdit = !isSaving && review.createdByCurrentUser && !isEdited;

  const readAgain = useEffectEvent(() => void dispatch(getProductReviewsStart({productId, productSKU})));
  // Also after a failure: the shop may have saved the review, and only its answer was lost.
  useEffect(() => (isSaving ? () => readAgain() : undefined), [isSaving]);

  return (
    <View style={styles.review}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${review.rating} din 5 stele`}
        style={styles.stars}
      >
        {generateStarList(review.rating, 20)}
      </View>
      <ReviewTitle title={review.title} onEdit={canEdit ? () => setIsEditing(true) : undefined} />
      <Text variant="body" numberOfLines={2}>
        {review.body}
      </Text>
      {!!review.createdByCurrentUser && (
        <EditReviewSheet
          review={review}
          isOpen={isEditing}
          onClose={() => setIsEditing(false)}
          onEdited={() => setIsEdited(true)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  review: {gap: SMALL_SIZE},
  stars: {flexDirection: 'row', gap: 2},
});
