/*
 * Draws a row of stars followed by the average and the number of reviews in brackets.
 */
import {StyleSheet} from 'react-native';

import {generateStarList} from '@/components/labels/StarList';
import {PlainText, PlainView} from '@/theme/plainElements';
import {textVariants} from '@/theme/textVariants';

interface CardRatingProps {
  /**
   * Has to be a real number, because toFixed fails on undefined and turns NaN into the text "NaN".
   * ProductLines checks this before it renders the rating.
   */
  rating: number;
  numberOfReviews: number;
  color: string;
  starSize: number;
}

/**
 * A rating of 4.5 with 12 reviews reads "4.50 (12)". The accessible flag joins stars and text into
 * one element for screen readers.
 */
export const CardRating = ({rating, numberOfReviews, color, starSize}: CardRatingProps) => (
  <PlainView accessible style={styles.rating}>
    <PlainView style={styles.stars}>{generateStarList(rating, starSize)}</PlainView>
    <PlainText style={[textVariants.caption, {color}]}>
      {rating.toFixed(2)} ({numberOfReviews})
    </PlainText>
  </PlainView>
);

const styles = StyleSheet.create({
  // On small screens a long number of reviews wraps below the stars.
  rating: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5, marginTop: 5},
  stars: {flexDirection: 'row'},
});
