/*
 * Draws one row per number of stars, from 5 down to 1: the star, a bar for its share of all
 * reviews, and the count. A count becomes a button only if there is a callback and at least one
 * such review. Bar widths come from `generateProgressWidth`, which also covers a total of zero.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {ReviewsSummaryItem} from '@/models/reviews';
import {touchArea} from '@/platform/touchArea';
import {starRatingColors} from '@/theme/palettes';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {generateProgressWidth} from './generateProgressWidth';

/**
 * `as const` keeps the literal numbers as types, so they can index the distribution.
 */
const STARS = [5, 4, 3, 2, 1] as const;

interface VMReviewDistributionStatsProps extends Pick<ReviewsSummaryItem, 'ratingDistribution' | 'reviews'> {
  /** Opens the reviews with so many stars. */
  onSelectedRate?: (star: number) => void;
}

/** The number of reviews for each number of stars. */
export function VMReviewDistributionStats({
  ratingDistribution = {},
  reviews,
  onSelectedRate,
}: VMReviewDistributionStatsProps) {
  const {colors, roles, isDark} = useTheme();

  return (
    <View style={styles.rows}>
      {STARS.map(star => {
        // Numbers of stars missing from the distribution count as 0; their row is still drawn.
        const count = ratingDistribution[star] ?? 0;
        // Includes the check for `undefined`, so the press handler below can call `onSelectedRate`
        // directly.
        const canBeOpened = onSelectedRate !== undefined && count > 0;
        const countText = (
          <Text variant="body" style={[styles.count, canBeOpened && styles.link]}>
            {count}
          </Text>
        );
        // With 3 five-star reviews out of 7, the bar is 42.86% wide and takes its colour from
        // index 4. With none it still gets 5%, so a short bar doesn't prove that reviews exist;
        // the count tells.
        return (
          <View key={star} style={styles.row}>
            <View style={styles.star}>
              <Text variant="body">{star}</Text>
              <VMIconFont name="rating" size={20} color={colors.starsColor} />
            </View>
            <View style={[styles.track, {backgroundColor: isDark ? roles.divider : colors.lightGray}]}>
              <View
                style={[
                  styles.bar,
                  {
                    width: generateProgressWidth(count, reviews.value),
                    backgroundColor: starRatingColors[star - 1],
                  },
                ]}
              />
            </View>
            {canBeOpened ? (
              <Touchable
                label={`Vezi recenziile cu ${star === 1 ? '1 stea' : `${star} stele`}: ${count}`}
                testID={`Reviews/Count/${star}`}
                {...touchArea({top: 6, bottom: 6, left: SMALL_SIZE, right: SMALL_SIZE})}
                style={styles.countColumn}
                onPress={() => onSelectedRate(star)}
              >
                {countText}
              </Touchable>
            ) : (
              <View style={styles.countColumn}>{countText}</View>
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * `countColumn` has the same width for the button and the plain text, and the track takes the
 * remaining space, so bars line up across rows.
 */
const styles = StyleSheet.create({
  rows: {gap: SMALL_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  star: {width: '10%', minWidth: 32, flexDirection: 'row', alignItems: 'center', gap: 2},
  track: {flex: 1, height: 10, borderRadius: 5, marginHorizontal: 6, overflow: 'hidden'},
  bar: {height: 10, borderRadius: 5},
  countColumn: {width: '10%'},
  count: {textAlign: 'right'},
  link: {textDecorationLine: 'underline'},
});
