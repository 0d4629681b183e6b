/*
 * Tells apart devices whose system bars need different room. The status bar height is worked out
 * once at import, on iOS with the help of `isIPhoneX`, while the two functions check again on each
 * call.
 */
import {Dimensions, Platform, StatusBar} from 'react-native';

import {deviceInfo} from '@/platform/deviceInfo';

export const IPHONE_STATUSBAR_HEIGHT = 20;
export const IPHONE10_STATUSBAR_HEIGHT = 44;
export const IPHONE10_WIDTH = 375;
export const IPHONE10_HEIGHT = 812;
export const IPHONE10S_MAX_WIDTH = 414;
export const IPHONE10S_MAX_HEIGHT = 896;
export const IPHONE12_HEIGHT = 844;
export const IPHONE12_MAX_HEIGHT = 926;
export const IPHONE12_MINI_HEIGHT = 780;

/** Recognises an iPhone with a notch by its window size. */
export function isIPhoneX(): boolean {
  if (Platform.OS !== 'ios' || Platform.isPad || Platform.isTV) {
    return false;
  }
  const {width, height} = Dimensions.get('window');
  // Sizes must match exactly, with the height as the longer side. Heights 812 and 896 also need
  // their width; the other three count alone.
  return (
    (width === IPHONE10_WIDTH && height === IPHONE10_HEIGHT) ||
    (width === IPHONE10S_MAX_WIDTH && height === IPHONE10S_MAX_HEIGHT) ||
    [IPHONE12_HEIGHT, IPHONE12_MAX_HEIGHT, IPHONE12_MINI_HEIGHT].includes(height)
  );
}

/**
 * Both entries are evaluated on every platform, hence the fallback to 0 for a missing
 * `currentHeight`.
 */
export const statusBarHeight = Platform.select({
  android: StatusBar.currentHeight ?? 0,
  ios: isIPhoneX() ? IPHONE10_STATUSBAR_HEIGHT : IPHONE_STATUSBAR_HEIGHT,
  default: 0,
});

/**
 * Compared with the major Android version: `parseInt` reads '15.1' as 15.
 */
const ONE_UI_7_ANDROID = 15;

/** Since One UI 7, Samsung's navigation bar overlaps the app. */
export const isOneUI7OrAbove = (): boolean =>
  Platform.OS === 'android' &&
  Platform.constants.Brand.toLowerCase() === 'samsung' &&
  parseInt(deviceInfo.systemVersion, 10) >= ONE_UI_7_ANDROID;
