/*
 * Shows the average as text above a row of stars. The stars are hidden from screen readers because
 * the text already gives the rating.
 */
import {StyleSheet, View} from 'react-native';

import {generateStarList} from '@/components/labels/StarList';
import {t} from '@/i18n';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** "4.33 din 5" and its stars. */
export const AverageRating = ({rating}: {rating: number}) => (
  <View style={styles.column}>
    <Text variant="lead" style={styles.average}>
      <Text variant="title" style={styles.average}>
        {t('product:ratingLabel', {rating})}
      </Text>{' '}
      {t('product:ratingLabelFrom')}
    </Text>
    <View aria-hidden style={styles.stars}>
      {generateStarList(rating, 20)}
    </View>
  </View>
);

/**
 * `average` is applied to both the outer and the nested text, so the two variants share one size
 * and line height.
 */
const styles = StyleSheet.create({
  column: {gap: SMALL_SIZE},
  average: {fontSize: 20, lineHeight: 26},
  stars: {flexDirection: 'row', gap: 2},
});
