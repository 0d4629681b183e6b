import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {generateStarList} from '@/components/labels/StarList';
import {Subject} from '@/components/Touchable/Subject';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useIsChanging} from '@/features/requests/useChange';
import {t} from '@/i18n';
import type {ProductReview} from '@/models/reviews';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getReviewImagePath} from '@/utils/images';
import {readDate} from '@/utils/readDate';

import {AuthorHeader} from './AuthorHeader';
import {ReviewPhotos} from './ReviewPhotos';
import {ReviewTitle} from './ReviewTitle';
import {useReviewVote} from './useReviewVote';
import {VariationTags} from './VariationTags';
import {VoteRow} from './VoteRow';
import {EditReviewSheet} from '../EditReview/EditReviewSheet';
import {editedReviewKey} from '../reviewRequests';

interface VMReviewCardProps {
  review: ProductReview;
  /** Reviews of sellers have no votes. */
  fromVendorReview?: boolean;
  /** Name of the reviewed variant. */
  tags?: string[];
  withReviewImages?: boolean;
  /** Called after the customer has edited the review. */
  onReload?: () => void;
}

const formatMoment = (date: string | undefined) => {
  const moment = readDate(date ?? '');
  return moment.isValid() ? moment.format('DD.MM.YYYY [la] HH:mm') : '';
};

export function VMReviewCard({
  review,
  fromVendorReview = false,
  tags = [],
  withReviewImages = true,
  onReload,
}: VMReviewCardProps) {
  const {colors, roles} = useTheme();
  const [isEditing, setIsEditing] = useState(false);
  const {images = []} = review;
  const canEdit = !useIsChanging(editedReviewKey(review)) && review.createdByCurrentUser;
  const divider = <View style={[styles.divider, {backgroundColor: roles.divider}]} />;

  return (
    <Subject value={review.title || undefined}>
      <CardFrame style={styles.card}>
        <AuthorHeader customer={review.customer} date={formatMoment(review.date ?? review.createdAt)} />
        {divider}
        <View style={styles.starsRow}>
          <View
            accessible
            accessibilityRole="image"
            accessibilityLabel={`${review.rating} din 5 stele`}
            style={styles.stars}
          >
            {generateStarList(review.rating, 18)}
          </View>
          {!!review.verifiedBuyer && !fromVendorReview && (
            <View style={styles.verified}>
              <VMIconFont name="verified" size={23} color={colors.primaryColor} />
              <Text variant="caption">{t('product:verifiedPurchase')}</Text>
            </View>
          )}
        </View>
        <VariationTags tags={tags} />
        <ReviewTitle title={review.title} onEdit={canEdit ? () => setIsEditing(true) : undefined} />
        <Text variant="body">{review.body}</Text>
        {withReviewImages && images.length > 0 && (
          <ReviewPhotos addresses={images.map(file => getReviewImagePath(review._id, file))} />
        )}
        {!fromVendorReview && (
          <View>
            {divider}
            <ReviewVotes review={review} />
          </View>
        )}
        {!!review.createdByCurrentUser && (
          <EditReviewSheet
            review={review}
            isOpen={isEditing}
            onClose={() => setIsEditing(false)}
            onEdited={onReload}
          />
        )}
      </CardFrame>
    </Subject>
  );
}

const ReviewVotes = ({review}: {review: ProductReview}) => (
  <VoteRow question={t('product:helpfull')} {...useReviewVote(review)} />
);

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, paddingBottom: SMALL_SIZE},
  divider: {height: 1},
  starsRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 23,
  },
  stars: {flexDirection: 'row', gap: 2},
  verified: {flexDirection: 'row', alignItems: 'center', gap: 4},
});
