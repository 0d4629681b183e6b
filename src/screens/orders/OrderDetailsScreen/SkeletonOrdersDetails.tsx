import {useWindowDimensions} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE} from '@/theme/scaling';

/** In the places of the order's card, the button, a seller's heading and the products. */
export function SkeletonOrdersDetails() {
  const width = useWindowDimensions().width - 2 * DEFAULT_SIZE;
  const bar = (height: number, marginTop: number) => ({width, height, marginTop});
  const layout = [
    bar(100, 0),
    bar(50, 20),
    {width: 200, height: 30, marginTop: 40},
    bar(50, 20),
    ...Array.from({length: 5}, () => bar(100, 10)),
  ];
  return <SkeletonContent isLoading layout={layout} containerStyle={{padding: DEFAULT_SIZE}} />;
}
