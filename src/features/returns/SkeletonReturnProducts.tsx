import {useWindowDimensions} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE} from '@/theme/scaling';

/** Stands for the cards of returns, repairs and price claims while they load. */
export function SkeletonReturnProducts() {
  const card = {
    width: useWindowDimensions().width - 2 * DEFAULT_SIZE,
    height: 200,
    marginBottom: DEFAULT_SIZE,
  };
  return <SkeletonContent isLoading animationDirection="horizontalLeft" layout={[card, card, card, card]} />;
}
