import {useWindowDimensions} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE, LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

const title = {width: 180, height: 24, borderRadius: 4, marginBottom: MEDIUM_SIZE};
const card = {height: 150, marginBottom: LARGE_SIZE, borderRadius: 8};

/** Three groups with a card each. */
export function SkeletonMyAddresses() {
  const width = useWindowDimensions().width - 2 * DEFAULT_SIZE;
  const groups = ['shipping', 'billing', 'other'].flatMap(key => [
    {key: `${key} title`, ...title},
    {key, ...card, width},
  ]);
  return <SkeletonContent isLoading layout={groups} containerStyle={{padding: DEFAULT_SIZE}} />;
}
