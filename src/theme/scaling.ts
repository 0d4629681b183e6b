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

/** The screen that the layouts are drawn on. */
export const GUIDELINE_BASE_WIDTH = 378;
export const GUIDELINE_BASE_HEIGHT = 762;

const {width = 0, height = 0} = Dimensions.get('window') ?? {};

/** A size of the drawn layout on this device: by its width, by its height, or only part of the way there. */
export const scale = (size: number) => Math.round((width / GUIDELINE_BASE_WIDTH) * size);
export const verticalScale = (size: number) => Math.round((height / GUIDELINE_BASE_HEIGHT) * size);
export const moderateScale = (size: number, factor = 0.5) => Math.round(size + (scale(size) - size) * factor);

/** One less than the scaled size on the device's own pixels: large texts need the room. */
export const pixelScale = (size: number, whole = true) => {
  const snapped = PixelRatio.roundToNearestPixel(scale(size));
  return (whole ? Math.round(snapped) : snapped) - 1;
};
