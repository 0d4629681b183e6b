import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

/** Includes the dots below the slider. */
const HEIGHT = 233;
const TILES = 4;
const tile = {width: 167, height: 167};

/** The placeholder of the category slider. */
export function SkeletonCategory() {
  return (
    <SkeletonContent
      isLoading
      containerStyle={{height: HEIGHT, marginLeft: DEFAULT_SIZE, overflow: 'hidden'}}
      layout={[
        {width: 120, height: 25},
        {flexDirection: 'row', gap: SMALL_SIZE, marginTop: DEFAULT_SIZE, children: Array(TILES).fill(tile)},
      ]}
    />
  );
}
