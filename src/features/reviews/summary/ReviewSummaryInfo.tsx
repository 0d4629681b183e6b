/*
 * Combines the average with the rows per number of stars in one card. The average comes in
 * separately, so it is shown even while there is no summary; the divider and the rows appear
 * together once a distribution exists.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import type {ReviewsSummaryItem} from '@/models/reviews';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {AverageRating} from './AverageRating';
import {VMReviewDistributionStats} from './VMReviewDistributionStats';

interface ReviewSummaryInfoProps {
  rating: number;
  summary: ReviewsSummaryItem | undefined;
  /**
   * Passed on to the rows. Without it the counts are plain text.
   */
  onSelectedRate?: (star: number) => void;
}

/** The card above a list of reviews: their average and their stars. */
export function ReviewSummaryInfo({rating, summary, onSelectedRate}: ReviewSummaryInfoProps) {
  const {roles} = useTheme();
  return (
    <CardFrame style={styles.card}>
      <AverageRating rating={rating} />
      {summary?.ratingDistribution && (
        <>
          <View style={[styles.divider, {backgroundColor: roles.divider}]} />
          <VMReviewDistributionStats {...summary} onSelectedRate={onSelectedRate} />
        </>
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  divider: {height: 1},
});
