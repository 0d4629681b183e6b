import {useWindowDimensions} from 'react-native';

import {useTheme} from '@/theme/useTheme';

const TABLET_TILE = 180;
const SMALLEST_TILE = 160;

/** Sizes of the page's tiles and pictures, by the width of the window. */
export function useHomeSizes() {
  const {width} = useWindowDimensions();
  const {isTablet} = useTheme();
  const bannerWidth = width - 30;
  return {
    /** Products and categories. */
    cardWidth: isTablet ? TABLET_TILE : Math.max(width / 2.2 - 20, SMALLEST_TILE),
    /** Brands and recently viewed products. */
    tileWidth: isTablet ? TABLET_TILE : SMALLEST_TILE,
    banner: {width: bannerWidth, height: bannerWidth / 2 - 20},
  };
}
