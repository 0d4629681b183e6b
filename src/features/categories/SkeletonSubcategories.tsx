import {useWindowDimensions} from 'react-native';

import {type SkeletonBone, SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

const ROWS = 4;

/** Placeholder of `CategoryGrid`. */
export function SkeletonSubcategories({loading}: {loading: boolean}) {
  const {width: windowWidth} = useWindowDimensions();
  const tile: SkeletonBone = {
    width: windowWidth / 2 - MEDIUM_SIZE,
    height: 167,
    borderRadius: 0,
    ...leafCorners,
  };
  const rows = Array.from({length: ROWS}, (_, row): SkeletonBone => ({
    flexDirection: 'row',
    gap: SMALL_SIZE,
    marginTop: row === 0 ? MEDIUM_SIZE : SMALL_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    children: [tile, tile],
  }));
  return <SkeletonContent isLoading={loading} layout={rows} animationDirection="horizontalRight" />;
}
