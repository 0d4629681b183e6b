/*
 * Describes the browser as if it were a device, from its user agent, screen and app configuration,
 * read once when the module loads.
 */
import Constants from 'expo-constants';

import {identifyBrowser} from './browserIdentity';
import type {DeviceInfo} from './types';

/**
 * Compared with the shorter side, so turning the device changes nothing: 820 × 1180 passes, 390 ×
 * 844 doesn't.
 */
const SMALLEST_TABLET_SIDE = 600;

const browser = identifyBrowser(navigator.userAgent);

export const deviceInfo: DeviceInfo = {
  platformName: 'web',
  deviceName: browser.browserName,
  modelId: `${browser.browserName} ${browser.systemName}`,
  appVersion: Constants.expoConfig?.version ?? '',
  systemName: browser.systemName,
  systemVersion: browser.systemVersion,
  buildId: browser.browserVersion,
  isTablet:
    window.matchMedia('(pointer: coarse)').matches &&
    Math.min(window.screen.width, window.screen.height) >= SMALLEST_TABLET_SIDE,
  hasHuaweiServices: false,
  // Browsers don't reveal the IP address.
  getIpAddress: async () => '',
};
