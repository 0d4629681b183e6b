import {useWindowDimensions} from 'react-native';

import {useTheme} from '@/theme/useTheme';

const TABLET_TILE = 180;
const SMALLEST_TILE = 160;
/** Aspect ratio of the banners between the lists. */
const PICTURE_RATIO = 2.25;

/** Sizes that depend on the window's width. */
export function useHomeSizes() {
  const {width} = useWindowDimensions();
  const {isTablet} = useTheme();
  const banner = {width: width - 30, height: (width - 30) / 2 - 20};
  return {
    /** Of product and category cards. */
    cardWidth: isTablet ? TABLET_TILE : Math.max(width / 2.2 - 20, SMALLEST_TILE),
    /** Of brand banners and recently viewed products. */
    tileWidth: isTablet ? TABLET_TILE : SMALLEST_TILE,
    banner,
    /** The largest size with the images' aspect ratio that fits into a banner. */
    bannerPicture: {
      width: Math.min(banner.width, banner.height * PICTURE_RATIO),
      height: Math.min(banner.height, banner.width / PICTURE_RATIO),
    },
  };
}
