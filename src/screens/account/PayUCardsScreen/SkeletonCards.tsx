import {useWindowDimensions} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE} from '@/theme/scaling';

const CARDS = [0, 1, 2, 3, 4];

/** Placeholder while the cards load. */
export function SkeletonCards() {
  const width = useWindowDimensions().width - 2 * DEFAULT_SIZE;
  return (
    <SkeletonContent
      isLoading
      animationDirection="horizontalLeft"
      containerStyle={{padding: DEFAULT_SIZE}}
      layout={CARDS.map(card => ({key: `card-${card}`, width, height: 150, marginBottom: DEFAULT_SIZE}))}
    />
  );
}
