/*
 * Draws a permanently loading skeleton: a title bar above a row of cards, whose width follows the
 * window.
 */
import {useWindowDimensions} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

const CARDS = 4;

/** Placeholder of a product slider. */
export function SkeletonOffers() {
  const {width: windowWidth} = useWindowDimensions();
  // Slightly less than half the window, so about two cards fit. The rest of the row runs past the
  // edge, where the container's hidden overflow cuts it off.
  const card = {width: windowWidth / 2 - MEDIUM_SIZE, height: 315};
  return (
    <SkeletonContent
      isLoading
      containerStyle={{
        marginTop: 27,
        marginLeft: DEFAULT_SIZE,
        marginBottom: EXTRA_LARGE_SIZE,
        overflow: 'hidden',
      }}
      layout={[
        {width: 120, height: 25},
        {flexDirection: 'row', gap: SMALL_SIZE, marginTop: DEFAULT_SIZE, children: Array(CARDS).fill(card)},
      ]}
    />
  );
}
