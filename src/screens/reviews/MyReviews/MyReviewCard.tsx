import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card/Card';
import {ImageZoomViewer} from '@/components/ImageZoomViewer/ImageZoomViewer';
import {generateStarList} from '@/components/labels/StarList';
import {Subject} from '@/components/Touchable/Subject';
import {Touchable} from '@/components/Touchable/Touchable';
import {UploadImage} from '@/features/photos/UploadImage';
import {useIsChanging} from '@/features/requests/useChange';
import {EditReviewSheet} from '@/features/reviews/EditReview/EditReviewSheet';
import {storedPhotos} from '@/features/reviews/photos/reviewPhotos';
import {editedReviewKey} from '@/features/reviews/reviewRequests';
import {t} from '@/i18n';
import type {ProductReview} from '@/models/reviews';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {readDate} from '@/utils/readDate';

import {ReviewedProduct} from './ReviewedProduct';
import {StatusBadge} from './StatusBadge';

interface MyReviewCardProps {
  review: ProductReview;
  /** Called after the review has been edited. */
  handleActionReview: () => void;
}

export function MyReviewCard({review, handleActionReview}: MyReviewCardProps) {
  const {colors, roles} = useTheme();
  const [zoomedPhoto, setZoomedPhoto] = useState<number>();
  const [isEditing, setIsEditing] = useState(false);
  const {productName, productSku, productImage, date, status, rating, title, body} = review;
  const photos = storedPhotos(review);
  const isSaving = useIsChanging(editedReviewKey(review));

  return (
    <Subject value={productName || undefined}>
      <Card containerStyle={styles.card}>
        {productName ? (
          <ReviewedProduct
            product={{sku: productSku, name: productName, image: productImage}}
            imageSide={48}
          />
        ) : (
          <Text variant="body" tone="muted" numberOfLines={2}>
            Produsul nu mai face parte din oferta noastra
          </Text>
        )}
        {!!date && (
          <View style={styles.dateRow}>
            <Text variant="caption" tone="muted">
              {readDate(date).format('DD-MM-YYYY')}
            </Text>
            <StatusBadge status={status} />
          </View>
        )}
        {!!rating && (
          <View
            accessible
            accessibilityRole="image"
            accessibilityLabel={`${rating} din 5 stele`}
            style={styles.stars}
          >
            {generateStarList(Number(rating), 18)}
          </View>
        )}
        {!!title && <Text variant="label">{title}</Text>}
        {!!body && <Text variant="body">{body}</Text>}
        {photos.length > 0 && <UploadImage photos={photos} onPress={setZoomedPhoto} />}
        <Touchable
          label={t('myAccount:myReviews:reviewCard:editReview')}
          disabled={isSaving}
          testID="MyReviews/Edit"
          style={[styles.edit, {borderTopColor: roles.divider}]}
          onPress={() => setIsEditing(true)}
        >
          <Text variant="label" tone="primary" style={isSaving && {color: colors.mediumGray}}>
            {t('myAccount:myReviews:reviewCard:editReview')}
          </Text>
        </Touchable>
        <ImageZoomViewer
          images={photos.map(({uri}) => ({url: uri}))}
          page={zoomedPhoto}
          onClose={() => setZoomedPhoto(undefined)}
        />
        <EditReviewSheet
          hasNotice={false}
          review={review}
          isOpen={isEditing}
          onClose={() => setIsEditing(false)}
          onEdited={handleActionReview}
        />
      </Card>
    </Subject>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: 0},
  dateRow: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  stars: {flexDirection: 'row', gap: 2},
  edit: {alignItems: 'center', justifyContent: 'center', minHeight: 48, borderTopWidth: 1},
});
