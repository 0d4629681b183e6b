import {Dimensions, PixelRatio, Platform} from 'react-native';

export const SMALL_SIZE = 10;
export const DEFAULT_SIZE = 15;
export const MEDIUM_SIZE = 20;
export const LARGE_SIZE = 25;
export const EXTRA_LARGE_SIZE = 30;
export const BORDER_RADIUS = 6;

export const gutters = {default: 10};

/** Opacity of a touchable while it is pressed. */
export const activeOpacity = 0.7;

export const isIOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';

/** Window size of the designs. */
export const GUIDELINE_BASE_WIDTH = 378;
export const GUIDELINE_BASE_HEIGHT = 762;

const {width = 0, height = 0} = Dimensions.get('window') ?? {};

/** These scale a size of the design to this device: by width, by height, or by a part of the difference. */
export const scale = (size: number) => Math.round((width / GUIDELINE_BASE_WIDTH) * size);
export const verticalScale = (size: number) => Math.round((height / GUIDELINE_BASE_HEIGHT) * size);
export const moderateScale = (size: number, factor = 0.5) => Math.round(size + (scale(size) - size) * factor);

/** The scaled size, rounded to device pixels, minus one: large texts would not fit otherwise. */
export const pixelScale = (size: number, whole = true) => {
  const snapped = PixelRatio.roundToNearestPixel(scale(size));
  return (whole ? Math.round(snapped) : snapped) - 1;
};
