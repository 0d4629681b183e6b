import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

const CARDS = [1, 2, 3, 4];

interface SkeletonReviewCardProps {
  /** Heights of the boxes in a card; the first is the narrow one of the author. */
  heights?: number[];
}

/** Placeholder while reviews or questions load. */
export function SkeletonReviewCard({heights = [40, 120]}: SkeletonReviewCardProps) {
  const {width} = useWindowDimensions();
  const wide = width - 4 * DEFAULT_SIZE;
  return (
    <View style={styles.list}>
      {CARDS.map(card => (
        <CardFrame key={card} style={styles.card}>
          <SkeletonContent
            isOnSurface
            isLoading
            containerStyle={styles.bones}
            layout={heights.map((height, position) => ({width: position === 0 ? 220 : wide, height}))}
          />
        </CardFrame>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {gap: DEFAULT_SIZE},
  card: {padding: DEFAULT_SIZE},
  bones: {gap: SMALL_SIZE},
});
