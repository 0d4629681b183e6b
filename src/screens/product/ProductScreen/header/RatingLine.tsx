import {StyleSheet, View} from 'react-native';

import {generateStarList} from '@/components/labels/StarList';
import {Touchable} from '@/components/Touchable/Touchable';
import {ratingOf} from '@/features/reviews/summary/ratingOf';
import {t} from '@/i18n';
import type {ReviewsSummary} from '@/models/reviews';
import {Text} from '@/theme/Text';

interface RatingLineProps {
  reviews: ReviewsSummary | undefined;
  onPress: () => void;
}

export function RatingLine({reviews, onPress}: RatingLineProps) {
  const {rating, count} = ratingOf(reviews);
  const countText =
    count === 1 ? t('product:singleReview') : t('product:numberOfReviews', {numberOfReviews: count});
  return (
    <Touchable
      label={`${rating} ${t('product:ratingLabelFrom')} stele, ${countText}`}
      testID="Product/Rating"
      style={styles.line}
      onPress={onPress}
    >
      <View style={styles.stars}>{generateStarList(rating, 20)}</View>
      <Text variant="body">
        <Text variant="label">{t('product:ratingLabel', {rating})}</Text> {t('product:ratingLabelFrom')} (
        <Text style={styles.count}>{countText}</Text>)
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, paddingVertical: 4},
  stars: {flexDirection: 'row', gap: 2},
  count: {textDecorationLine: 'underline'},
});
