/*
 * Draws three placeholder cards in a column for the time in which the picker has no county yet.
 */
import {useWindowDimensions} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {leafCorners} from '@/theme/leafCorners';
import {MEDIUM_SIZE} from '@/theme/scaling';

export function SkeletonStores() {
  const {width} = useWindowDimensions();
  // Follows the window: a width of 400 gives cards 360 wide.
  const card = {width: width - 40, height: 120, ...leafCorners};
  return (
    <SkeletonContent
      isLoading
      animationDirection="horizontalLeft"
      layout={[card, card, card]}
      containerStyle={{gap: MEDIUM_SIZE}}
    />
  );
}
