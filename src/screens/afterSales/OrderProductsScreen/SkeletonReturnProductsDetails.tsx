import {useWindowDimensions} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE} from '@/theme/scaling';

/** Stands for a seller's part of an order while it loads. */
export function SkeletonReturnProductsDetails() {
  const bone = {width: useWindowDimensions().width - 2 * DEFAULT_SIZE, marginBottom: DEFAULT_SIZE};
  const layout = [30, 48, 260, 260].map(height => ({...bone, height}));
  return <SkeletonContent isLoading layout={layout} containerStyle={{padding: DEFAULT_SIZE}} />;
}
