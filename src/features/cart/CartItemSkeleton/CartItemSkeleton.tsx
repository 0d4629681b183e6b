import {useWindowDimensions} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

const CARDS = [0, 1, 2, 3];

/** Placeholder while the cart loads. */
export function CartItemSkeleton() {
  const width = useWindowDimensions().width - 2 * DEFAULT_SIZE;
  return (
    <SkeletonContent
      isLoading
      animationDirection="horizontalLeft"
      containerStyle={{padding: DEFAULT_SIZE}}
      layout={CARDS.flatMap(card => [
        {key: `title-${card}`, width: Math.min(300, width), height: 30, marginBottom: SMALL_SIZE},
        {key: `card-${card}`, width, height: 200, marginBottom: DEFAULT_SIZE},
      ])}
    />
  );
}
