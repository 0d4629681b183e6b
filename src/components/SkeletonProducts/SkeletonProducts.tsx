/*
 * Builds rows of card-shaped bones for a grid or a list and passes them to the skeleton, which
 * draws nothing once loading is over.
 */
import {useWindowDimensions} from 'react-native';

import {type SkeletonBone, SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

interface SkeletonProductsProps {
  loading: boolean;
  rowsNumber?: number;
  gridViewMode?: boolean;
}

/**
 * Bones put their own style last, so this radius replaces the skeleton's default of 4. The corners
 * are spread after it in order to override the 0.
 */
const cardShape = {
  borderRadius: 0,
  ...leafCorners,
};

/** Placeholder of a product listing. */
export function SkeletonProducts({loading, rowsNumber = 4, gridViewMode = true}: SkeletonProductsProps) {
  const {width: windowWidth} = useWindowDimensions();

  const card: SkeletonBone = gridViewMode
    ? {width: windowWidth / 2 - MEDIUM_SIZE, height: 375, ...cardShape}
    : {width: windowWidth - 2 * DEFAULT_SIZE, height: 210, ...cardShape};
  // The count is of rows, not cards: 4 rows give 8 cards in the grid and 4 in the list.
  const rows = Array.from({length: rowsNumber}, (_, row): SkeletonBone => {
    // Vertical distance between rows. The first row has its own top margin instead.
    const gap = gridViewMode ? SMALL_SIZE : 13;
    return {
      flexDirection: 'row',
      gap: SMALL_SIZE,
      marginTop: row === 0 ? MEDIUM_SIZE : gap,
      marginHorizontal: DEFAULT_SIZE,
      children: gridViewMode ? [card, card] : [card],
    };
  });

  return <SkeletonContent isLoading={loading} layout={rows} />;
}
