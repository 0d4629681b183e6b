import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

/** Includes the dots below the slider. */
const HEIGHT = 187;
const TILES = 4;
const tile = {width: 160, height: 160};

/** The placeholder of the brand banners. */
export function SkeletonShopsBanners() {
  return (
    <SkeletonContent
      isLoading
      containerStyle={{height: HEIGHT, marginLeft: DEFAULT_SIZE, overflow: 'hidden'}}
      layout={[{flexDirection: 'row', gap: SMALL_SIZE, children: Array(TILES).fill(tile)}]}
    />
  );
}
