import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMImage} from '@/components/VMImage/VMImage';
import type {ReviewImageEntry} from '@/features/reviews/reviewImages';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

const SHOWN = 5;
const SIDE = 80;

interface CardReviewsImagesProps {
  reviewsImages: ReviewImageEntry[];
  onPress: () => void;
}

/** The first photos of the reviews, with a link to all. */
export const CardReviewsImages = ({reviewsImages, onPress}: CardReviewsImagesProps) => (
  <CardFrame style={styles.card}>
    <Text variant="heading" accessibilityRole="header">
      Recenzii cu imagini
    </Text>
    <Touchable ignoresDoubleTap testID="Reviews/Photos" style={styles.content} onPress={onPress}>
      <View style={styles.photos}>
        {reviewsImages.slice(0, SHOWN).map(({imageUrl}, position) => (
          <VMImage key={position} source={{uri: imageUrl}} width={SIDE} style={styles.photo} />
        ))}
      </View>
      <Text variant="label" tone="link">
        Vezi toate fotografiile ({reviewsImages.length})
      </Text>
    </Touchable>
  </CardFrame>
);

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  content: {gap: SMALL_SIZE},
  photos: {flexDirection: 'row', gap: SMALL_SIZE, overflow: 'hidden'},
  photo: {width: SIDE, height: SIDE, ...leafCorners},
});
