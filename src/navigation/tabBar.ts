import {Platform} from 'react-native';

import {BOTTOM_TABS_HEIGHT} from '@/constants/constants';
import {afterScreenMotion} from '@/platform/screenMotion';

type Listener = (isHidden: boolean) => void;

/** An iPhone's home indicator needs less than the device's bottom inset. Without one the bar is higher. */
const IOS_DIFFERENCE = 10;

/** Height of the tab bar, with the device's bottom inset. */
export function tabBarHeight(bottomInset: number): number {
  const height = BOTTOM_TABS_HEIGHT + bottomInset;
  if (Platform.OS !== 'ios') {
    return height;
  }
  return bottomInset > 0 ? height - IOS_DIFFERENCE : height + IOS_DIFFERENCE;
}

const screens = new Set<object>();
let report: Listener = () => undefined;
let cancelHiding = () => {};

/** Registered by the app, which can hide and show the bar. */
export function onTabBarChange(listener: Listener) {
  report = listener;
}

function update() {
  cancelHiding();
  if (screens.size > 0) {
    cancelHiding = afterScreenMotion(() => report(true));
  } else {
    report(false);
  }
}

/**
 * Hides the tab bar until the returned function is called. Several screens may hide it at once: when one opens
 * another, the new one gains the focus before the old one loses it.
 */
export function hideTabBar(): () => void {
  const screen = {};
  screens.add(screen);
  update();
  return () => {
    screens.delete(screen);
    update();
  };
}
