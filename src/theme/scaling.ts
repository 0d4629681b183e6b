import {Platform} from 'react-native';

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
