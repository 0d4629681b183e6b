import {useWindowDimensions} from 'react-native';

import {useTheme} from '@/theme/useTheme';

const TABLET_TILE = 180;
const SMALLEST_TILE = 160;
/** Width of a picture between the lists divided by its height. */
const PICTURE_RATIO = 2.25;

/** Sizes of the page's tiles and pictures, by the width of the window. */
export function useHomeSizes() {
  const {width} = useWindowDimensions();
  const {isTablet} = useTheme();
  const banner = {width: width - 30, height: (width - 30) / 2 - 20};
  return {
    /** Products and categories. */
    cardWidth: isTablet ? TABLET_TILE : Math.max(width / 2.2 - 20, SMALLEST_TILE),
    /** Brands and recently viewed products. */
    tileWidth: isTablet ? TABLET_TILE : SMALLEST_TILE,
    banner,
    /** The part of a banner's place that its picture fills. */
    bannerPicture: {
      width: Math.min(banner.width, banner.height * PICTURE_RATIO),
      height: Math.min(banner.height, banner.width / PICTURE_RATIO),
    },
  };
}
